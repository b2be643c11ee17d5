import { WEEKDAYS } from '@/app/core/dates';

/** A bit mask of weekdays in hexadecimal: "01" is Monday, "40" Sunday, and "1F" Monday to Friday. */
export const daysToHex = (days: readonly number[]) =>
  days
    .reduce((sum, day) => sum + 2 ** day, 0)
    .toString(16)
    .toUpperCase()
    .padStart(2, '0');

export const hexToDays = (ecoDays = '') =>
  WEEKDAYS.filter((day) => Math.floor(Number.parseInt(ecoDays, 16) / 2 ** day) % 2 === 1);
