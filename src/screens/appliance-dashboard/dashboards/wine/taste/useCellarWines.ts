import { createSelector } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { isWC } from '@/appliances/model/ApplianceType';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { updateDemoWineList } from '../model/demoWines';
import { wineCellarSlice } from '../state/wineCellarSlice';
import type { CellarWine } from './model/CellarWine';

const { getActiveAppliance, getAppliances } = appliancesSlice.selectors;

/**
 * The active appliance, which has a list of wines even if it's a refrigerator. In that case all cellars follow, except in
 * the demo, where they have the same wines.
 */
const getCellars = createSelector(
  [getActiveAppliance, getAppliances, demoSlice.selectors.getIsDemoMode],
  (active, appliances, isDemo) => {
    const others = isDemo || isWC(active?.applianceTypeName) ? [] : Object.values(appliances);
    return [active, ...others.filter((each) => isWC(each?.applianceTypeName))].flatMap(
      (each) => each?.macAddress ?? [],
    );
  },
);

const getCellarWines = createSelector(
  [getCellars, (state: AppState) => wineCellarSlice.select(state).wines, wineCellarSlice.selectors.getDemoWines],
  (cellars, wines, demoWines) =>
    cellars.flatMap((macAddress) =>
      updateDemoWineList(wines[macAddress] ?? [], demoWines).map((wine): CellarWine => ({ wine, macAddress })),
    ),
);

/** The wines of the active cellar. For a refrigerator, its own and those of all cellars. */
export function useCellarWines(): readonly CellarWine[] {
  const dispatch = useAppDispatch();
  const cellars = useAppSelector(getCellars);
  useEffect(() => {
    for (const macAddress of cellars) dispatch(wineCellarSlice.actions.retrieveAllWines(macAddress));
  }, [dispatch, cellars]);
  return useAppSelector(getCellarWines);
}
