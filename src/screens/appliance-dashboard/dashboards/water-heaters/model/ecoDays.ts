import { WEEKDAYS } from '@/app/core/dates';

/** A bit mask of weekdays in hexadecimal: "01" is Monday, "40" Sunday, and "1F" Monday to Friday. */
export const daysToHex = (start: number, end: number) =>
  WEEKDAYS.filter((day) => start <= day && day <= end)
    .reduce((sum, day) => sum + 2 ** day, 0)
    .toString(16)
    .toUpperCase()
    .padStart(2, '0');

/** The first and last day of eco mode. Undefined if the days aren't consecutive. */
export function hexToDays(ecoDays: string | undefined) {
  const ranges = WEEKDAYS.flatMap((start) => WEEKDAYS.slice(start).map((end) => ({ start, end })));
  return ranges.find(({ start, end }) => daysToHex(start, end) === ecoDays?.toUpperCase());
}
