import { differenceInHours } from 'date-fns/differenceInHours';
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';

type Time = Date | number | string;

/** Whole hours count: after 2 hours and 59 minutes two have passed. */
export const checkIfPass24Hours = (since: Time, hours: number) => differenceInHours(new Date(), since) >= hours;
export const checkIfDateIsLessThanXHours = (since: Time, hours: number) =>
  differenceInHours(new Date(), since) <= hours;

/** "HH:mm" as a time of today; an invalid one when it's empty. */
export const parseTime = (time: string): Date => parse(time, 'HH:mm', new Date());

export const doRangesOverlap = (start1: Date, end1: Date, start2: Date, end2: Date) => start1 < end2 && start2 < end1;

export const isTimeInsideOrOnRange = (time: Date, start: Date, end: Date) => start <= time && time <= end;

/** "HH:mm" as "h:mm AM"; an empty text stays empty. */
export function formatTimeTo12h(time: string): string {
  const parsed = parseTime(time);
  return isValid(parsed) ? format(parsed, 'h:mm a') : '';
}
