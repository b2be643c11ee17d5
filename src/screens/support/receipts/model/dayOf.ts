import type { Moment } from '@/app/core/dates';

/** A date as it's printed on a receipt. */
export const PRINTED = /^(\d\d[/-]\d\d[/-]\d{4}|\d{4}[/-]\d\d[/-]\d\d)$/;

const isOnCalendar = (day: string) => {
  const date = new Date(day);
  // Some engines take "2026-02-31" for 3 March.
  return !Number.isNaN(date.getTime()) && date.toISOString().startsWith(day);
};

/**
 * "2026-03-12" for a date as this or another app has stored it, or as it's printed on a receipt; undefined if it's none. The
 * month may come first if nothing else makes sense. A day without a time is the same one in every time zone.
 */
export function dayOf(date: Moment | null | undefined): string | undefined {
  if (!date) return undefined;
  if (typeof date === 'string' && PRINTED.test(date)) {
    const parts = date.split(/[/-]/);
    const [year, month, day] = parts[0]!.length === 4 ? parts : parts.toReversed();
    return [`${year}-${month}-${day}`, `${year}-${day}-${month}`].find(isOnCalendar);
  }
  const time = new Date(date);
  return Number.isNaN(time.getTime()) ? undefined : time.toISOString().slice(0, 10);
}
