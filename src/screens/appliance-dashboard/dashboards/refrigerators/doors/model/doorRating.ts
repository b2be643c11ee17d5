import { differenceInCalendarDays } from 'date-fns';
import type { Period } from '@/_shared/blocks/statistics/model/periods';
import { dateOf } from '@/app/core/dates';
import type { Bar } from './doorOpenings';

/** Grades by openings per day. A grade applies from its `max` on; the last one to all lower values. */
export const Ranges = [
  { max: 36, key: 'BAD', color: 'red', backgroundColor: 'lightRed2' },
  { max: 26, key: 'NOT_GOOD', color: 'orangeYellow', backgroundColor: 'lightYellow' },
  { max: 16, key: 'GOOD', color: 'azure', backgroundColor: 'aliceBlue' },
  { max: 15, key: 'VERY_GOOD', color: 'green', backgroundColor: 'teaGreen' },
] as const;
export type Grade = (typeof Ranges)[number];

export const TranslateKeysString = {
  VERY_GOOD_TITLE: 'REF.STATISTICS.DOOR_OPEN_ALERT_VERY_GOOD_TITLE',
  VERY_GOOD_DESCRIPTION: 'REF.STATISTICS.DOOR_OPEN_ALERT_VERY_GOOD_DESCRIPTION',
  GOOD_TITLE: 'REF.STATISTICS.DOOR_OPEN_ALERT_GOOD_TITLE',
  GOOD_DESCRIPTION: 'REF.STATISTICS.DOOR_OPEN_ALERT_GOOD_DESCRIPTION',
  NOT_GOOD_TITLE: 'REF.STATISTICS.DOOR_OPEN_ALERT_NOT_GOOD_TITLE',
  NOT_GOOD_DESCRIPTION: 'REF.STATISTICS.DOOR_OPEN_ALERT_NOT_GOOD_DESCRIPTION',
  BAD_TITLE: 'REF.STATISTICS.DOOR_OPEN_ALERT_BAD_TITLE',
  BAD_DESCRIPTION: 'REF.STATISTICS.DOOR_OPEN_ALERT_BAD_DESCRIPTION',
};

/** The number of days that a bar represents. For the current month only the days so far. */
function daysOf({ x }: Bar, { unit, from }: Period, today: string) {
  if (unit === 'week') return 1;
  const year = dateOf(from).getFullYear();
  const daysSoFar = differenceInCalendarDays(dateOf(today), new Date(year, x)) + 1;
  return Math.max(1, Math.min(new Date(year, x + 1, 0).getDate(), daysSoFar));
}

/** Rates the average number of openings per day. Days and months with 0 are ignored, as probably nobody was at home. */
export function gradeOf(bars: readonly Bar[], period: Period, today: string): Grade | undefined {
  const used = bars.filter(({ y }) => y > 0);
  if (used.length === 0) return undefined;
  const sum = (of: (bar: Bar) => number) => used.reduce((total, bar) => total + of(bar), 0);
  const perDay = Math.ceil(sum(({ y }) => y) / sum((bar) => daysOf(bar, period, today)));
  return Ranges.find(({ max }) => perDay >= max) ?? Ranges[3];
}
