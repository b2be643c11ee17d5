/*
 * Offers supermarkets to choose from: saved ones, those nearby, and those picked through the
 * search or the map. It requests the nearby places when it appears and shows the progress of that
 * request below the cards. The choice itself belongs to the parent, and the list, the search and
 * the map all report to the same toggle.
 */
import { useEffect } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { SkeletonRow } from '@/_shared/design-system/components/layout/SkeletonRow';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { GlyphMap } from '@/generated/icons/glyphs';
import type { SuperMarketPlace } from '@/services/model/records/HabitProfile';
import { refrigeratorSlice } from '../../state/refrigeratorSlice';
import { isAmong, joined } from '../model/proactiveTemperatureUtils';
import { SuperMarketCards } from '../supermarkets/SuperMarketCards';
import { Question } from './Question';

const { actions, selectors } = refrigeratorSlice;

interface SuperMarketListProps {
  chosen: readonly SuperMarketPlace[];
  onToggle: (place: SuperMarketPlace) => void;
}

export function SuperMarketList({ chosen, onToggle }: SuperMarketListProps) {
  const dispatch = useAppDispatch();
  // The area is the position used for the map. It can be missing, which disables both ways of
  // looking further.
  const { area, progress, places: nearby } = useAppSelector(selectors.getNearbySuperMarkets);
  // These are the places from the stored profile, not the current choice. A saved place that is
  // deselected therefore stays in the list and can be selected again.
  const saved = useAppSelector(selectors.selectedSuperMarkets) ?? [];
  // Runs once when the step appears, as dispatch doesn't change. The void keeps the effect from
  // returning the action, which React would take for a cleanup function.
  useEffect(() => void dispatch(actions.retrieveNearbySuperMarket()), [dispatch]);

  // Selecting a place doesn't move it in the list. Selected places from the search, which aren't in the list, come
  // first.
  const listed = joined(saved, nearby);
  // If the listed places are A, B and C and the chosen ones B and D, only D is missing from the
  // list, so the result is D, A, B, C. Deselecting D removes it, as neither source contains it.
  const places = [...chosen.filter((place) => !isAmong(listed, place)), ...listed];
  // Both pages receive the toggle itself, so a place picked there changes the same profile as a
  // press on a card here.
  const choosing = { markers: chosen, onSelectSuperMarket: onToggle };
  // Shared by both buttons so that they're disabled together and for the same reason.
  const way = {
    variant: 'secondary',
    isFullWidth: true,
    isDisabled: !area,
    disabledReason: translate('REF.PROFILE_HABIT.NO_POSITION'),
  } as const;
  // The map needs a region to start from, hence the second check of the area in its handler, which
  // also narrows the type. The status block depends on the nearby places alone: if that request
  // fails while two saved places exist, their cards are still shown, with the retry below them.
  // When places were found nearby, the block disappears whatever the progress is.
  return (
    <>
      <Question title="REF.PROFILE_HABIT.QUESTION_WHERE" subtitle="REF.PROFILE_HABIT.QUESTION_WHERE_SUBTITLE" />
      <Box flexDirection="row" gap={8}>
        <Box flex={1}>
          <Button.Action
            {...way}
            label={translate('REF.PROFILE_HABIT.SEARCH_TITLE')}
            iconMonochromeName="icon.common.search"
            onPress={() => NavigationService.navigate('SearchContainer', choosing)}
          />
        </Box>
        <Box flex={1}>
          <Button.Action
            {...way}
            label={translate('REF.PROFILE_HABIT.MAP_TITLE')}
            iconMonochromeName={GlyphMap['geolocation-marker']}
            onPress={() =>
              area && NavigationService.navigate('MapsContainer', { ...choosing, places, initialRegion: area })
            }
          />
        </Box>
      </Box>
      {places.length > 0 && <SuperMarketCards places={places} chosen={chosen} onToggle={onToggle} />}
      {nearby.length === 0 && (
        <PageStatus
          status={({ waiting: 'loading', done: 'empty', failed: 'failed' } as const)[progress]}
          skeleton={<SkeletonRow />}
          onRetry={() => dispatch(actions.retrieveNearbySuperMarket())}
          emptyState={{
            illustrationName: 'SEARCH',
            title: translate('REF.PROFILE_HABIT.NONE_NEARBY'),
            description: translate('REF.PROFILE_HABIT.SEARCH_FURTHER'),
          }}
        />
      )}
    </>
  );
}
