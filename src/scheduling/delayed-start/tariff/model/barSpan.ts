import { dateOf, type Moment } from '@/app/core/dates';
import { HOUR_MS } from '@/app/core/durations';

/** A section of the time bar, in hours from its start. */
export interface BarSpan {
  from: number;
  to: number;
}

/** The cycle's position on a bar that starts with the current hour. Uses clock time, also when summer time begins. */
export function barSpan(start: Moment, end: Moment | undefined, now: Moment): BarSpan {
  const onTheClock = (date: Date) => date.getTime() / HOUR_MS - date.getTimezoneOffset() / 60;
  const placeOf = (moment: Moment) => onTheClock(dateOf(moment)) - Math.floor(onTheClock(dateOf(now)));
  return { from: placeOf(start), to: placeOf(end ?? start) };
}
