import { createSelector, lruMemoize } from '@reduxjs/toolkit';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { AppState } from '@/app/core/AppState';
import type { WineActivity, WineBottle, WineHistoryPage } from '@/services/model/records/wineRecords';
import { hasOneZone, isConnectedCellar, isVirtualCellar } from '../model/cellarKinds';
import { updateDemoWineList } from '../model/demoWines';
import { withPresentWines } from '../model/history';
import { wineCellarSlice } from './wineCellarSlice';

const { getActiveAppliance, getActiveApplianceId } = appliancesSlice.selectors;
const { getDemoWines } = wineCellarSlice.selectors;

const NO_WINES: readonly WineBottle[] = [];
const NO_ACTIVITIES: readonly WineActivity[] = [];

type State = ReturnType<typeof wineCellarSlice.select>;

/** Selects the data of the active cellar. */
const ofActive =
  <Value>(select: (state: State) => Readonly<Partial<Record<string, Value>>>) =>
  (state: AppState) =>
    select(wineCellarSlice.select(state))[getActiveApplianceId(state) ?? ''];

/** Undefined until they are loaded. */
export const getHistory = ofActive((state) => state.histories);
const getFilteredHistory = ofActive((state) => state.filteredHistories);
export const getLoadedWines = ofActive((state) => state.wines);
export const getLoadedFilteredWines = ofActive((state) => state.filteredWines);
export const getPreferences = ofActive((state) => state.preferences);

/** All wines, including the demo's changes. */
export const getBottleStored = createSelector([getLoadedWines, getDemoWines], (wines = NO_WINES, changed) =>
  updateDemoWineList(wines, changed),
);
/** The filtered list, including the demo's changes. */
export const getFilteredWines = createSelector([getLoadedFilteredWines, getDemoWines], (wines = NO_WINES, changed) =>
  updateDemoWineList(wines, changed),
);

const byId = lruMemoize((wines: readonly WineBottle[]) => new Map(wines.map((wine) => [wine.id, wine])));
/** The current version of the wine in the store. */
export const getWine = (state: AppState, id: string | undefined): WineBottle | undefined =>
  id === undefined ? undefined : byId(getBottleStored(state)).get(id);

/** The tags to choose from: those that the cloud lists, and those of the stored wines. */
export const getTags = createSelector(
  [(state: AppState) => wineCellarSlice.selectors.getStaticData(state).inventory, getBottleStored],
  (listed = [], wines) => [...new Set([...listed, ...wines.flatMap(({ tags }) => tags)])],
);

/** All wines, each with the time when it was added: if it doesn't say so itself, the history may. */
export const getDatedWines = createSelector(
  [getBottleStored, (state: AppState) => getHistory(state)?.activities ?? NO_ACTIVITIES],
  (wines, activities) => {
    const additions = activities.filter(({ typeActivity }) => typeActivity === 'ADDED');
    const added = new Map(additions.map(({ wineId, createdAt }) => [wineId, createdAt]));
    return wines.map((wine) => (wine.createdAt ? wine : { ...wine, createdAt: added.get(wine.id) }));
  },
);

const activitiesIn = (select: (state: AppState) => WineHistoryPage | undefined) =>
  createSelector([(state: AppState) => select(state)?.activities ?? NO_ACTIVITIES, getBottleStored], withPresentWines);

/** Newest first. */
export const getActivities = activitiesIn(getHistory);
export const getFilteredActivities = activitiesIn(getFilteredHistory);
/** 0 until the whole history has been requested. */
export const getTotalActivitiesNumber = (state: AppState) => getHistory(state)?.total ?? 0;
export const checkCellarWinesHasActivities = (state: AppState) => getActivities(state).length > 0;
/** Figures that are calculated from a part of the history would be wrong. */
export function getIsHistoryWhole(state: AppState): boolean {
  const history = getHistory(state);
  return history !== undefined && history.activities.length >= history.total;
}
export const getFirstActivityDate = (state: AppState) => getActivities(state).at(-1)?.createdAt;

export const getIsVirtualWC = (state: AppState) => isVirtualCellar(getActiveAppliance(state));
export const getIsMonoZone = (state: AppState) => hasOneZone(getActiveAppliance(state));
export const getIsWCWithConnectivity = (state: AppState) => isConnectedCellar(getActiveAppliance(state));
