import { useEffect, useState, type PropsWithChildren } from 'react';
import { useTrouble } from '@/_shared/blocks/page-status/useTrouble';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getActiveApplianceSeriesVersion } from '@/appliances/state/activeAppliance';
import { configSlice } from '@/services/configuration/state/configSlice';
import { GuidedSpecialProgramsHeader } from '../step/GuidedSpecialProgramsHeader';
import type { GuidedFlow } from '../step/GuidedStep';

const { actions, selectors } = configSlice;

const TITLE = 'OVEN_MENU.DEFROST_BY_FOOD';

const select = (state: AppState) => ({
  foods: selectors.getDefrostByTimeMW(state)?.foods,
  series: getActiveApplianceSeriesVersion(state),
});

export type DefrostFacts = ReturnType<typeof select>;

export const foodOf = ({ foods }: DefrostFacts, category: string) => foods?.find((food) => food.category === category);

/** Requests the defrosting table. Until the response, a table from an earlier visit is used. */
export function WithDefrostTable({ children }: PropsWithChildren) {
  const dispatch = useAppDispatch();
  const hasTable = useAppSelector((state) => !!select(state).foods);
  const isLoading = useLoader('guidedDefrost');
  const failure = useTrouble();
  const [hasTried, setHasTried] = useState(false);
  if (isLoading && !hasTried) setHasTried(true);
  useEffect(() => void dispatch(actions.retrieveDefrostByFoodMW()), [dispatch]);
  if (hasTable) return children;
  return (
    <PageFrame
      title={translate(TITLE)}
      status={hasTried && !isLoading ? failure : 'loading'}
      onRetry={() => dispatch(actions.retrieveDefrostByFoodMW())}
    />
  );
}

export const defrostFlow: GuidedFlow<DefrostFacts> = {
  title: TITLE,
  help: 'GUIDED.HELP.DEFROST',
  Header: GuidedSpecialProgramsHeader,
  select,
};
