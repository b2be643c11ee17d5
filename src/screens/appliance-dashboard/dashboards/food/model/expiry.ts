import { dateText, twoDigits } from '@/app/core/dates';
import { DAY_MS } from '@/app/core/durations';
import type { ListedItem } from './arrangeItems';
import { isCategoryWine } from './isCategoryWine';

/**
 * Reads "YYYY/MM/DD" or an ISO 8601 date as the start of that day in the phone's time zone: food expires on a day of the
 * calendar, whatever time and zone stand behind it. Returns an invalid date for anything else.
 */
export function parseExpiry(text?: string | null): Date {
  const [, year, month, day] = (/^(\d{4})[/-](\d\d?)[/-](\d\d?)(?:[T ]|$)/.exec(text ?? '') ?? []).map(Number);
  const date = new Date(Number(year), Number(month) - 1, Number(day));
  return date.getMonth() + 1 === month ? date : new Date(Number.NaN);
}

/** Computed in UTC, so that a change to or from daylight saving time doesn't matter. */
const dayNumber = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / DAY_MS;

/** 0 on the expiry date, negative after it, NaN without a date. */
export const daysUntil = (date: string | undefined, today: Date) => dayNumber(parseExpiry(date)) - dayNumber(today);

/**
 * Formats a date in the language's short form, or by a pattern of "YYYY", "YY", "MM" and "DD". Empty for an invalid
 * date.
 */
export function formatDate(text: string | undefined, pattern?: string): string {
  const date = parseExpiry(text);
  if (Number.isNaN(date.getTime())) return '';
  if (!pattern) return dateText(date, { day: '2-digit', month: '2-digit', year: 'numeric' });
  const year = date.getFullYear();
  return pattern
    .replace('YYYY', String(year))
    .replace('YY', twoDigits(year % 100))
    .replace('MM', twoDigits(date.getMonth() + 1))
    .replace('DD', twoDigits(date.getDate()));
}

/** Food counts as expired from the start of its day. */
export const getIsDateExpired = (date: string | undefined, today = new Date()) => daysUntil(date, today) <= 0;

/** Expired, or less than three days from it. Wine doesn't expire. */
export const isToBeUsedUp = ({ item, category }: Pick<ListedItem, 'item' | 'category'>, today: Date) =>
  !isCategoryWine(category) && daysUntil(item.expirationDate, today) < 3;

export interface ExpiryQuestion {
  date?: string;
  customFormat?: string;
}

export function expirationInfos({ date, customFormat }: ExpiryQuestion, today: Date) {
  const days = daysUntil(date, today);
  const isValidDate = !Number.isNaN(days);
  const isDateExpired = getIsDateExpired(date, today);
  return {
    expirationDate: parseExpiry(date),
    formattedExpirationDate: formatDate(date, customFormat),
    isValidDate,
    isDateExpired,
    /** The remaining days. For expired food it's 1 on the expiry date, 0 on the day after, and so on. */
    difference: isValidDate ? days + Number(isDateExpired) : 0,
    expiresIn3Days: days > 0 && days < 3,
    expiresIn10Days: days > 0 && days < 10,
  };
}
export type ExpirationInfos = ReturnType<typeof expirationInfos>;
