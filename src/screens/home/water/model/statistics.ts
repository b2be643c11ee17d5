/*
 * Turns the recorded days into bars, counts, goal lines and averages for the statistics. An offset
 * picks a day, week or month relative to today, and its days are then looked up among the records
 * by their ISO date. A day without a record is an empty bar and isn't counted in the calendar, but
 * goal lines and averages give it the usual goal. Results depend on the current date, as the clock
 * is read on each call.
 */
import { addDays, differenceInCalendarDays } from 'date-fns';
import { columnsOf, periodOf, type Period } from '@/_shared/blocks/statistics/model/periods';
import { dateOf, isoDay } from '@/app/core/dates';
import type { WaterTrackingDay } from '@/services/model/widgetEndpoints';
import { WaterTrackingViewType } from '../../model/hubEnums';
import { getPercentageValue, USUAL_GOAL } from './quantities';

export const Tabs = WaterTrackingViewType;
export type Tabs = WaterTrackingViewType;

type Days = readonly WaterTrackingDay[];
/**
 * 0 is the current period, -1 the one before it.
 */
type Offsets = [day: number, week: number, month: number];

export const BarLevel = { NO_DATA: 0, MISSED: 1, ACHIEVED: 2 } as const;

export interface Bar {
  title: string;
  level: (typeof BarLevel)[keyof typeof BarLevel];
  isToday: boolean;
  amount: number;
}

export interface GoalPoint {
  x: string;
  y: number;
  /** The day's number in the period, from 1; only set where the goal changes. */
  index?: number;
}

export type AverageIntakeLevel = 'LOW' | 'MEDIUM' | 'HIGH';

/**
 * The lower bound belongs to a range and the upper doesn't: 50 is MEDIUM and 100 is HIGH. Infinity
 * keeps 125% in the last one.
 */
const averageIntakeRanges: readonly { levelMin: number; levelMax: number; result: AverageIntakeLevel }[] = [
  { levelMin: 0, levelMax: 50, result: 'LOW' },
  { levelMin: 50, levelMax: 100, result: 'MEDIUM' },
  { levelMin: 100, levelMax: Infinity, result: 'HIGH' },
];

const fromToday = (unit: Period['unit'], offset: number) => periodOf(unit, offset, new Date());
const recordOf = (days: Days, day: string) => days.find(({ date }) => date === day);
const goalOf = (days: Days, day: string) => recordOf(days, day)?.goal ?? USUAL_GOAL;
/**
 * Drinking exactly the goal achieves it.
 */
const levelOf = ({ goal, amount }: WaterTrackingDay) => (goal > amount ? BarLevel.MISSED : BarLevel.ACHIEVED);

/** A bar for each day of the week or month. A single day is shown in its week, with the other bars empty. */
export function getElabStatisticsData(days: Days, tab: Tabs, ...[dayOffset, weekOffset, monthOffset]: Offsets): Bar[] {
  // The day that gets `isToday`: the chosen one in the daily tab, otherwise today. The week is
  // counted from it, so on Wednesday the 25th an offset of -3 shows the week that ends on Sunday
  // the 22nd.
  const marked = fromToday('day', tab === Tabs.DAILY ? dayOffset : 0).from;
  const period = tab === Tabs.MONTHLY ? fromToday('month', monthOffset) : periodOf('week', weekOffset, marked);
  return columnsOf(period).map(({ label: title, key }) => {
    const isToday = key === marked;
    const record = days.find(({ date }) => isoDay(date) === key);
    if (!record || (tab === Tabs.DAILY && !isToday)) return { title, isToday, level: BarLevel.NO_DATA, amount: 0 };
    return { title, isToday, level: levelOf(record), amount: record.amount };
  });
}

/**
 * Days without a record drop out through the empty array, so the two counts add up to the recorded
 * days, not to the length of the period.
 */
export function getCalendarStats(days: Days, kind: 'week' | 'months', offset: number) {
  const levels = columnsOf(fromToday(kind === 'week' ? 'week' : 'month', offset))
    .flatMap(({ key }) => recordOf(days, key) ?? [])
    .map(levelOf);
  const goalAchieved = levels.filter((level) => level === BarLevel.ACHIEVED).length;
  return { goalAchieved, goalNotAchieved: levels.length - goalAchieved };
}

/** Horizontal segments for the goal, with a step on the last day of the previous goal. */
export function getChartGoalLines(days: Days, tab: Tabs, ...[dayOffset, weekOffset, monthOffset]: Offsets) {
  const period = tab === Tabs.MONTHLY ? fromToday('month', monthOffset) : fromToday('week', weekOffset);
  // In the daily tab every column takes this day's goal, which makes the line flat.
  const onlyDay = tab === Tabs.DAILY ? fromToday('day', dayOffset).from : undefined;
  const points = columnsOf(period).map(({ label, key }) => ({ x: label, y: goalOf(days, onlyDay ?? key) }));

  let current: GoalPoint[] = [];
  const segments = [current];
  // `current` is already in `segments` while it's being filled. If the goal is 2000 up to Tuesday
  // and 2500 from Wednesday, the first segment holds Monday and Tuesday, the step goes from 2000
  // to 2500 at Tuesday, and the last segment starts at Tuesday with 2500 and has six points.
  points.forEach((point, place) => {
    current.push(point);
    // The last point has no successor and is compared with itself, so no step follows it.
    const after = { x: point.x, y: points[place + 1]?.y ?? point.y };
    if (after.y === point.y) return;
    current = [after];
    segments.push([{ ...point, index: place + 1 }, after], current);
  });
  return segments;
}

export function calculateAveragePercentage(firstDay: Date, end: Date, days: Days) {
  let [amount, goal] = [0, 0];
  // Counts calendar days, both ends included, so a day of 23 hours isn't lost when the clocks
  // change.
  for (let passed = 0; passed <= differenceInCalendarDays(end, firstDay); passed++) {
    const day = isoDay(addDays(firstDay, passed));
    amount += recordOf(days, day)?.amount ?? 0;
    goal += goalOf(days, day);
  }
  // The share of the sums, not the mean of the daily percentages: a day with a higher goal weighs
  // more.
  return { amount, goal, percentage: getPercentageValue(goal, amount) };
}

export interface AverageIntake {
  amount: number;
  goal: number;
  /**
   * Missing only for a single day without a record.
   */
  percentage?: number;
  level: AverageIntakeLevel;
}

const unitOfTab = { DAILY: 'day', WEEKLY: 'week', MONTHLY: 'month' } as const;

/**
 * The current week or month is averaged up to today. Without data from before it, it begins with the first record, as
 * nothing was missed until then.
 */
export function getAverageIntakeData(days: Days, tab: Tabs, offset: number, hasEarlier = true): AverageIntake {
  const { from, to } = fromToday(unitOfTab[tab], offset);
  if (tab === Tabs.DAILY && !recordOf(days, from)) return { amount: 0, goal: USUAL_GOAL, level: 'LOW' };
  // ISO dates sort correctly as text. If there are no records at all, the period's own start is
  // used.
  const [first = from] = hasEarlier ? [] : days.map(({ date }) => date).sort();
  // Days still to come would lower the average. On a Wednesday with goals of 2000, 2000 and 2500,
  // an intake of 4000 is measured against 6500, which gives 62%.
  const sums = calculateAveragePercentage(dateOf(first), offset === 0 ? new Date() : dateOf(to), days);
  const range = averageIntakeRanges.find(
    ({ levelMin, levelMax }) => sums.percentage >= levelMin && sums.percentage < levelMax,
  );
  return { ...sums, level: range?.result ?? 'LOW' };
}
