import { createSelector } from '@reduxjs/toolkit';
import { subMonths } from 'date-fns';
import type { AppState } from '@/app/core/AppState';
import { isoDay } from '@/app/core/dates';
import { cellarAt } from '../model/statistics/cellarAt';
import { cellarFigures, type CellarFigures } from '../model/statistics/cellarFigures';
import { activitiesWithin, addedAndRemoved } from '../model/statistics/cellarValue';
import { getActivities, getBottleStored, getIsHistoryWhole } from './wineSelectors';

/** Used as a selector's input, so that figures of a month ago are recalculated when the day changes. */
const today = () => isoDay(Date.now());

export const getCellarFigures = createSelector([getBottleStored], cellarFigures);

/** The wines with their numbers of bottles a month ago. */
export const getLastMonthStoredBottles = createSelector([getBottleStored, getActivities, today], (wines, activities) =>
  cellarAt(wines, activities, subMonths(new Date(), 1)),
);
export const getLastMonthActiveCellarStats = createSelector([getLastMonthStoredBottles], cellarFigures);
/** Undefined until the whole history is loaded. */
export const getPastFigures = (state: AppState): CellarFigures | undefined =>
  getIsHistoryWhole(state) ? getLastMonthActiveCellarStats(state) : undefined;

const now =
  <Figure extends keyof CellarFigures>(figure: Figure) =>
  (state: AppState) =>
    getCellarFigures(state)[figure];

export const getActiveCellarWinesCount = now('bottles');
export const getActiveCellarWineValue = now('value');
export const getActiveCellarWineAverageVote = now('averageVote');
export const getActiveCellarWineCountries = now('countries');

/** The changes within one month, which started `months` months ago. */
const monthSince = (months: number) =>
  createSelector([getActivities, today], (activities) => {
    const end = months > 1 ? subMonths(new Date(), months - 1) : undefined;
    return addedAndRemoved(activitiesWithin(activities, subMonths(new Date(), months), end));
  });

export const getLastMonthAddedAndRemovedWines = createSelector([monthSince(1)], ({ added, removed }) => ({
  lastMonthAddedWines: added,
  lastMonthRemovedWines: removed,
}));
export const getTwoMonthsAgoAddedAndRemovedWines = createSelector([monthSince(2)], ({ added, removed }) => ({
  twoMonthsAgoAddedWines: added,
  twoMonthsAgoRemovedWines: removed,
}));
