import { eachDayOfInterval, lightFormat, getDayOfYear, subDays } from 'date-fns';
import { MINUTE_MS } from '@/app/core/durations';
import type { PeriodRequest } from '@/services/model/records/statistics';

/** The period for which usage data are generated, in milliseconds. */
export interface Past {
  since: number;
  until: number;
}

export const lastYear = (until = Date.now()): Past => ({ since: subDays(until, 400).getTime(), until });

export const dayName = (day: Date) => lightFormat(day, 'yyyy-MM-dd');

export const daysOf = ({ since, until }: Past) => eachDayOfInterval({ start: since, end: until });

/**
 * A pseudo-random number between 0 and 1 that depends only on the arguments, so that generated figures stay the same.
 */
export function chance(...names: readonly (string | number)[]): number {
  let hash = 2_166_136_261;
  for (const letter of names.join('/')) hash = Math.imul(hash ^ letter.charCodeAt(0), 16_777_619);
  hash = Math.imul(hash ^ (hash >>> 15), 2_246_822_507);
  return ((hash ^ (hash >>> 13)) >>> 0) / 2 ** 32;
}

/** 1 at midsummer, 0 at midwinter. */
export const summerOf = (day: Date) => (1 - Math.cos((2 * Math.PI * (getDayOfYear(day) + 10)) / 365)) / 2;

export const rounded = (value: number, decimals = 2) => Number(value.toFixed(decimals));

export const sumOf = <Item>(items: readonly Item[], valueOf: (item: Item) => number) =>
  items.reduce((sum, item) => sum + valueOf(item), 0);

/** "2026-12-26T17:30": a time in the time zone of the request. */
export const timeThere = (at: number, { timezoneOffset = 0 }: PeriodRequest) =>
  new Date(at - timezoneOffset * MINUTE_MS).toISOString().slice(0, 16);

export const dayThere = (at: number, wanted: PeriodRequest) => timeThere(at, wanted).slice(0, 10);

export const within = <Item extends { at: number }>(items: readonly Item[], wanted: PeriodRequest) =>
  items.filter(({ at }) => dayThere(at, wanted) >= wanted.from && dayThere(at, wanted) <= wanted.to);

export function grouped<Item>(items: readonly Item[], keyOf: (item: Item) => string): [string, Item[]][] {
  const groups = new Map<string, Item[]>();
  for (const item of items) {
    const key = keyOf(item);
    if (!groups.get(key)?.push(item)) groups.set(key, [item]);
  }
  return [...groups];
}
