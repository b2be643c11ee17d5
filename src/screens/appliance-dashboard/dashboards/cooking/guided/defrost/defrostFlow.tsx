/*
 * Supplies the pages of defrosting by food with their shared texts, header and facts. The facts
 * join the foods with the series of the active appliance, and the gate holds back its children
 * until there is a table or the request has ended.
 */
import { useEffect, useState, type PropsWithChildren } from 'react';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getActiveApplianceSeriesVersion } from '@/appliances/state/activeAppliance';
import { configSlice } from '@/services/configuration/state/configSlice';
import { defrostTable } from '@/services/clients/guided/defrostTable';
import { GuidedSpecialProgramsHeader } from '../step/GuidedSpecialProgramsHeader';
import type { GuidedFlow } from '../step/GuidedStep';

const { actions, selectors } = configSlice;

const TITLE = 'OVEN_MENU.DEFROST_BY_FOOD';

/**
 * An empty list counts as no table, so select falls back to the app's own foods.
 */
function getFoods(state: AppState) {
  const foods = selectors.getDefrostByTimeMW(state)?.foods;
  return foods?.length ? foods : undefined;
}

/**
 * Builds a new object at each call, so components should read it with a shallow comparison to
 * avoid needless renders.
 */
const select = (state: AppState) => ({
  foods: getFoods(state) ?? defrostTable.foods,
  series: getActiveApplianceSeriesVersion(state),
});

export type DefrostFacts = ReturnType<typeof select>;

export const foodOf = ({ foods }: DefrostFacts, category: string) => foods.find((food) => food.category === category);

/** Requests the service's table. Until the response, one from an earlier visit is used; without any, the app's own. */
export function WithDefrostTable({ children }: PropsWithChildren) {
  const dispatch = useAppDispatch();
  const hasTable = useAppSelector((state) => !!getFoods(state));
  const isLoading = useLoader('guidedDefrost');
  // Before the effect has run, nothing is loading yet, which looks the same as a finished request.
  // This remembers that loading was seen, so its end can be told from its beginning.
  const [hasTried, setHasTried] = useState(false);
  // Set while rendering. The check of hasTried stops it from repeating.
  if (isLoading && !hasTried) setHasTried(true);
  useEffect(() => void dispatch(actions.retrieveDefrostByFoodMW()), [dispatch]);
  return hasTable || (hasTried && !isLoading) ? children : <PageFrame title={translate(TITLE)} status="loading" />;
}

export const defrostFlow: GuidedFlow<DefrostFacts> = {
  title: TITLE,
  help: 'GUIDED.HELP.DEFROST',
  Header: GuidedSpecialProgramsHeader,
  select,
};
