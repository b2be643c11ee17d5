/*
 * Shows the dishes as a grid of cards and opens a drawer with matching wines for the one that is
 * pressed. The cellar's wines are loaded here and handed to the drawer, which gets the selected
 * dish as well. That dish is the only local state, and it also decides whether the drawer exists.
 */
import { useEffect, useState } from 'react';
import { CardGrid } from '@/_shared/design-system/components/layout/CardGrid';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { CardView } from '@/_shared/kuv-ui/components/tiles/CardView';
import { CardWithIcon } from '@/_shared/kuv-ui/components/tiles/CardWithIcon';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { foodAddress } from '../../components/model/foods';
import { useFailedChange } from '../../components/useFailedChange';
import { dishes, type Dish } from '../../model/dishes';
import { wineCellarSlice } from '../../state/wineCellarSlice';
import { useCellarWines } from '../useCellarWines';
import { MatchesDrawer } from './MatchesDrawer';

/**
 * Asks for the first 50 activities by date, latest first.
 */
const NEWEST = { offset: 0, limit: 50, sort: { sortBy: 'date', sortType: 'desc' } } as const;

/** A list of dishes. Each opens the matching wines. */
export function InspireMe() {
  const dispatch = useAppDispatch();
  const wines = useCellarWines();
  // Undefined means that no drawer is open. Closing resets it, so the drawer is mounted anew for
  // the next dish.
  const [dish, setDish] = useState<Dish>();
  useFailedChange();
  // Runs once on mount. The void discards the result of dispatch, since React would take a
  // returned value for a cleanup function.
  useEffect(() => void dispatch(wineCellarSlice.actions.retrieveAllActivities(NEWEST)), [dispatch]);

  return (
    <>
      <Typography variant="body_md_regular">{translate('WC.INSPIRE_ME.DESCRIPTION')}</Typography>
      <CardGrid>
        {dishes.map((each) => {
          // Serves as visible text, accessibility label and testID, so the testID changes with the
          // language.
          const label = translate(each.value);
          return (
            <CardView key={each.value}>
              <CardWithIcon
                testID={label}
                accessibilityLabel={label}
                accessibilityRole="button"
                accessibilityState={{}}
                onPress={() => setDish(each)}
                contentContainerStyle={{ gap: 8 }}
              >
                <Typography variant="body_sm_bold" textAlign="center" numberOfLines={1}>
                  {label}
                </Typography>
                <Picture source={{ uri: foodAddress(each.food) }} height={80} borderRadius={8} />
              </CardWithIcon>
            </CardView>
          );
        })}
      </CardGrid>
      {dish && <MatchesDrawer dish={dish} wines={wines} onClose={() => setDish(undefined)} />}
    </>
  );
}
