import { differenceInCalendarDays } from 'date-fns';
import type { Period } from '@/_shared/blocks/statistics/model/periods';
import { dateOf } from '@/app/core/dates';
import type { Bar } from './doorOpenings';

/** By openings a day. A grade begins at its `max`; the last one takes all that is less. */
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

/** The days that a bar stands for. Of the present month, those so far. */
function daysOf({ x }: Bar, { unit, from }: Period, today: string) {
  if (unit === 'week') return 1;
  const year = dateOf(from).getFullYear();
  const daysSoFar = differenceInCalendarDays(dateOf(today), new Date(year, x)) + 1;
  return Math.max(1, Math.min(new Date(year, x + 1, 0).getDate(), daysSoFar));
}

/** Grades the openings of an average day. Days and months without any don't count: nobody was at home. */
export function gradeOf(bars: readonly Bar[], period: Period, today: string): Grade | undefined {
  const used = bars.filter(({ y }) => y > 0);
  if (used.length === 0) return undefined;
  const sum = (of: (bar: Bar) => number) => used.reduce((total, bar) => total + of(bar), 0);
  const perDay = Math.ceil(sum(({ y }) => y) / sum((bar) => daysOf(bar, period, today)));
  return Ranges.find(({ max }) => perDay >= max) ?? Ranges[3];
}
