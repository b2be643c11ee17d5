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

const yearsOf = ({ earliest, latest }: DayBounds) => numbers(partsOfDay(earliest).year, partsOfDay(latest).year);

/** The year closest to the given one in which this month has a day within the bounds. */
function yearWith(month: number, { year: near }: DayParts, bounds: DayBounds): number | undefined {
  const years = yearsOf(bounds).filter(
    (year) => partsOfDay(nearestDay({ day: 1, month, year }, bounds)).month === month,
  );
  return years.sort((one, other) => Math.abs(one - near) - Math.abs(other - near))[0];
}

/** The day after one wheel was turned. In December the month's wheel leads to January of the next year. */
export function turnedDay(parts: DayParts, name: keyof DayParts, value: number, bounds: DayBounds): string {
  const year = name === 'month' ? yearWith(value, parts, bounds) : undefined;
  return nearestDay({ ...parts, ...(year && { year }), [name]: value }, bounds);
}

/**
 * The options of the month's wheel. In the first year they begin with the earliest month, in the last year they end with
 * the latest one, so that the wheel can be turned from December to January.
 */
function monthsAround(parts: DayParts, bounds: DayBounds): number[] {
  const [earliest, latest] = [partsOfDay(bounds.earliest), partsOfDay(bounds.latest)];
  const first = parts.year === earliest.year ? earliest.month : parts.year === latest.year ? latest.month + 1 : 0;
  return numbers(first, first + 11)
    .map((month) => month % 12)
    .filter((month) => yearWith(month, parts, bounds));
}

/** The options of each wheel while the others show this day. */
export function dateColumns(parts: DayParts, bounds: DayBounds): Record<keyof DayParts, number[]> {
  const dayAt = (day: number) => partsOfDay(nearestDay({ ...parts, day }, bounds)).day;
  return {
    day: numbers(dayAt(1), dayAt(31)),
    month: monthsAround(parts, bounds),
    year: yearsOf(bounds),
  };
}
