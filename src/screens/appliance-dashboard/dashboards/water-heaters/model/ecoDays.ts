import { WEEKDAYS } from '@/app/core/dates';

/** Each day has its bit: "01" is Monday, "40" Sunday, and "1F" Monday to Friday. */
export const daysToHex = (start: number, end: number) =>
  WEEKDAYS.filter((day) => start <= day && day <= end)
    .reduce((sum, day) => sum + 2 ** day, 0)
    .toString(16)
    .toUpperCase()
    .padStart(2, '0');

/** The first and last of the days in which eco mode heats. Nothing for days with a gap between them. */
export function hexToDays(ecoDays: string | undefined) {
  const ranges = WEEKDAYS.flatMap((start) => WEEKDAYS.slice(start).map((end) => ({ start, end })));
  return ranges.find(({ start, end }) => daysToHex(start, end) === ecoDays?.toUpperCase());
}
