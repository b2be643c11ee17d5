import { dateOf, isoDay } from '@/app/core/dates';

export interface DayBounds {
  /** "YYYY-MM-DD", both included. */
  earliest: string;
  latest: string;
}

/** January is 0. */
export type DayParts = Record<'day' | 'month' | 'year', number>;

export function partsOfDay(day: string): DayParts {
  const date = dateOf(day);
  return { day: date.getDate(), month: date.getMonth(), year: date.getFullYear() };
}

const lastDayOf = ({ year, month }: DayParts) => new Date(year, month + 1, 0).getDate();

/**
 * The closest valid day: the 31st of a shorter month becomes its last day, and days outside the bounds move to the
 * bound.
 */
export function nearestDay(parts: DayParts, { earliest, latest }: DayBounds): string {
  const day = isoDay(new Date(parts.year, parts.month, Math.min(parts.day, lastDayOf(parts))));
  return day < earliest ? earliest : day > latest ? latest : day;
}

const numbers = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, index) => first + index);

/** The options of each wheel while the others show this day. */
export function dateColumns(parts: DayParts, bounds: DayBounds): Record<keyof DayParts, number[]> {
  const between = (name: keyof DayParts, first: Partial<DayParts>, last: Partial<DayParts>) =>
    numbers(
      partsOfDay(nearestDay({ ...parts, ...first }, bounds))[name],
      partsOfDay(nearestDay({ ...parts, ...last }, bounds))[name],
    );
  return {
    day: between('day', { day: 1 }, { day: 31 }),
    month: between('month', { month: 0 }, { month: 11 }),
    year: numbers(partsOfDay(bounds.earliest).year, partsOfDay(bounds.latest).year),
  };
}
