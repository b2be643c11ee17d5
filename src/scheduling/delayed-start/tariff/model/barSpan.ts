import { dateOf, type Moment } from '@/app/core/dates';

const HOUR_MS = 3_600_000;

/** A stretch of the time bar, in hours from its beginning. */
export interface BarSpan {
  from: number;
  to: number;
}

/** Where a cycle lies on a bar that begins with the present hour. The bar counts as the clock does, also into summer time. */
export function barSpan(start: Moment, end: Moment = start, now = new Date()): BarSpan {
  const onTheClock = (date: Date) => date.getTime() / HOUR_MS - date.getTimezoneOffset() / 60;
  const placeOf = (moment: Moment) => onTheClock(dateOf(moment)) - Math.floor(onTheClock(now));
  return { from: placeOf(start), to: placeOf(end) };
}
