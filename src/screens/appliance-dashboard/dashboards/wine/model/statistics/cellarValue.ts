import { endOfMonth, isSameMonth, startOfDay, subDays } from 'date-fns';
import { cloudDateOf } from '@/app/core/dates';
import { timeOf } from '@/app/core/timeOf';
import { translate } from '@/app/core/translate';
import type { WineActivity } from '@/services/model/records/wineRecords';
import { LastWeeksValue, WCEventType } from '../wineEnums';
import { getTagValues } from './typeStats';

type Activities = readonly WineActivity[];

/** The filters of the chart with the cellar's value. The values are text keys. */
export const CellarValueFilters = {
  TOTAL: 'WC.VIRTUAL_WINE_CELLAR_VALUE.FILTER_TOTAL',
  ADDED: 'WC.VIRTUAL_WINE_CELLAR_VALUE.FILTER_ADDED',
  REMOVED: 'WC.VIRTUAL_WINE_CELLAR_VALUE.FILTER_REMOVED',
} as const;
export type CellarValueFilters = (typeof CellarValueFilters)[keyof typeof CellarValueFilters];

const isAdded = ({ typeActivity }: WineActivity) =>
  typeActivity === WCEventType.ADDED || typeActivity === WCEventType.ADDED_ONE;

export const addedAndRemoved = (activities: Activities) => ({
  added: activities.filter(isAdded),
  removed: activities.filter((activity) => !isAdded(activity)),
});

/**
 * The entries of the history from `from` (inclusive) to `until` (exclusive). The present has no end: by a phone whose
 * clock is slow, the latest entries lie ahead.
 */
export const activitiesWithin = (activities: Activities, from: Date, until?: Date) =>
  activities.filter(({ createdAt }) => {
    const time = timeOf(createdAt);
    return time >= from.getTime() && time < (until?.getTime() ?? Infinity);
  });

const bottlesIn = (activities: Activities) => activities.reduce((sum, { quantity }) => sum + quantity, 0);
const eurosIn = (activities: Activities) =>
  activities.reduce((sum, { price, quantity }) => sum + (price ?? 0) * quantity, 0);

function changesOf(activities: Activities) {
  const { added, removed } = addedAndRemoved(activities);
  return { added: eurosIn(added), removed: eurosIn(removed) };
}

interface LastMonth {
  lastMonthAddedWines: Activities;
  lastMonthRemovedWines: Activities;
}
interface MonthBefore {
  twoMonthsAgoAddedWines: Activities;
  twoMonthsAgoRemovedWines: Activities;
}

/**
 * The total number of bottles, and the bottles added and removed within the last month, compared with the previous
 * month.
 */
export function getRowData(total: number, lastMonth: LastMonth, monthBefore: MonthBefore) {
  const added = bottlesIn(lastMonth.lastMonthAddedWines);
  const removed = bottlesIn(lastMonth.lastMonthRemovedWines);
  const { TOTAL, ADDED, REMOVED } = CellarValueFilters;
  return [
    { iconName: 'bottles', filter: TOTAL, value: total, statsTag: getTagValues(added, removed) },
    {
      iconName: 'addBottle',
      filter: ADDED,
      value: added,
      statsTag: getTagValues(added, bottlesIn(monthBefore.twoMonthsAgoAddedWines)),
    },
    {
      iconName: 'removeBottle',
      filter: REMOVED,
      value: removed,
      statsTag: getTagValues(removed, bottlesIn(monthBefore.twoMonthsAgoRemovedWines)),
    },
  ].map((box) => ({ ...box, text: translate(box.filter) }));
}

/** The cellar's value at an earlier time. For the current month it's the current value. */
export function getSelectedMonthWinesValue(value: number, activities: Activities, moment: Date, now = new Date()) {
  if (isSameMonth(moment, now)) return value;
  const { added, removed } = changesOf(activitiesWithin(activities, moment));
  return value + removed - added;
}

export interface WeekOfValues {
  /** The first day of the week. */
  x: Date;
  /** In euros. Null for a week in the future. */
  y: Record<LastWeeksValue, number | null>;
}

const WEEKS = 6;

/**
 * The last six weeks before the end of a month, oldest first. Each has the changes, and the cellar's value at its
 * start; the current week has the present value.
 */
export function retrieveWinesValuesData(
  value: number,
  month: Date,
  activities: Activities,
  firstActivity?: string,
  now = new Date(),
): WeekOfValues[] {
  const end = endOfMonth(month);
  let running = getSelectedMonthWinesValue(value, activities, end, now);
  const weeks = Array.from({ length: WEEKS }, (_, index): WeekOfValues => {
    const begin = startOfDay(subDays(end, 7 * (index + 1) - 1));
    const until = startOfDay(subDays(end, 7 * index - 1));
    const { added, removed } = changesOf(activitiesWithin(activities, begin, until));
    const isAhead = now < begin;
    // The first week's changes aren't reverted, as the chart starts with that week's result.
    if (!isAhead && index < WEEKS - 1) running += removed - added;
    const isBeforeAll = firstActivity !== undefined && begin < cloudDateOf(firstActivity);
    const past = isBeforeAll ? 0 : running;
    const totalValue = now < until ? value : past;
    return {
      x: begin,
      y: { totalValue: isAhead ? null : totalValue, addedWinesValue: added, removedWinesValue: removed },
    };
  });
  return weeks.toReversed();
}

const shownValue: Readonly<Record<string, LastWeeksValue | undefined>> = {
  [CellarValueFilters.ADDED]: LastWeeksValue.ADDED,
  [CellarValueFilters.REMOVED]: LastWeeksValue.REMOVED,
};

/** The chart's points for a filter. `x` is the index of the week. */
export const getChartData = (filter: CellarValueFilters, weeks: readonly WeekOfValues[], isEmpty = false) =>
  weeks.map(({ y }, x) => ({ x, y: isEmpty ? 0 : y[shownValue[filter] ?? LastWeeksValue.TOTAL] }));
