/*
 * Works out which days, months and years the wheels of a date offer, and which day is selected
 * among them. Limits come from dayLimits, possibleDay moves a wanted day into them, and
 * dateColumns builds the wheels for the day that results. Between these steps a day is a plain set
 * of numbers, so no time zone can shift it. Texts are read and written in UTC, and only localDay
 * asks for the phone's time zone.
 */
import { spokenLanguage } from '@/app/core/translate';
import { formatNumbersSlotMachineData } from './slotMachineData';
import type { WheelItem } from './WheelItem';

/** A calendar day, independent of time zones. Months start with 0. */
export interface CalendarDay {
  year: number;
  month: number;
  day: number;
}

export interface DayLimits {
  earliest: CalendarDay;
  latest: CalendarDay;
}

interface DayLimitOptions {
  minYear?: number;
  maxYear?: number;
  /** Nothing before today. */
  onlyAvailableDates?: boolean;
  latestDay?: CalendarDay;
}

/**
 * A sort key, not a count of days. Every month gets 31 places, so within a year 31 January adds 31
 * and 1 February adds 32.
 */
const order = ({ year, month, day }: CalendarDay) => (year * 12 + month) * 31 + day;
/**
 * Day 0 of the next month is the last day of this one: for February 2028 that's 29.
 */
const daysIn = ({ year, month }: CalendarDay) => new Date(Date.UTC(year, month + 1, 0)).getUTCDate();
const range = (from: number, to: number) => Array.from({ length: Math.max(0, to - from + 1) }, (_, i) => from + i);

/** The calendar day of a date in the phone's time zone. */
export const localDay = (date: Date): CalendarDay => ({
  year: date.getFullYear(),
  month: date.getMonth(),
  day: date.getDate(),
});

/** The day that a date text names in UTC. */
export function calendarDay(text?: string): CalendarDay | undefined {
  const date = new Date(text ?? '');
  if (Number.isNaN(date.getTime())) return undefined;
  return { year: date.getUTCFullYear(), month: date.getUTCMonth(), day: date.getUTCDate() };
}

/** Midnight in UTC, as ISO 8601. */
export const dateTextOf = ({ year, month, day }: CalendarDay) => new Date(Date.UTC(year, month, day)).toISOString();

/** The closest valid day within the limits. */
export function possibleDay(wanted: CalendarDay, { earliest, latest }: DayLimits): CalendarDay {
  // Shortened before the comparison, so that 31 February 2028 becomes 29 February and doesn't roll
  // over into March.
  const day = { ...wanted, day: Math.min(wanted.day, daysIn(wanted)) };
  if (order(day) < order(earliest)) return earliest;
  return order(day) > order(latest) ? latest : day;
}

export function dayLimits(today: CalendarDay, options: DayLimitOptions): DayLimits {
  const { minYear = today.year, maxYear = today.year + 10, onlyAvailableDates = false, latestDay } = options;
  const earliest = { year: minYear, month: 0, day: 1 };
  // A maxYear before minYear is raised to it, so these two alone can't leave the years empty.
  const latest = { year: Math.max(minYear, maxYear), month: 11, day: 31 };
  // Today and latestDay can only narrow the span of years, not widen it.
  return {
    earliest: onlyAvailableDates && order(today) > order(earliest) ? today : earliest,
    latest: latestDay && order(latestDay) < order(latest) ? latestDay : latest,
  };
}

function monthItems(from: number, to: number): WheelItem[] {
  const [short, long] = (['short', 'long'] as const).map(
    (month) => new Intl.DateTimeFormat(spokenLanguage(), { month, timeZone: 'UTC' }),
  ) as [Intl.DateTimeFormat, Intl.DateTimeFormat];
  return range(from, to).map((value) => {
    // The year is arbitrary, as only the month's name is read. Date and formatter both use UTC;
    // otherwise a phone west of Greenwich would name the month before.
    const date = Date.UTC(2000, value);
    return { value, label: short.format(date), spoken: long.format(date) };
  });
}

/** The options of the wheels for day, month and year while a day is selected. */
export function dateColumns({ year, month }: CalendarDay, { earliest, latest }: DayLimits) {
  // The limits cut a wheel only at the edge. If the earliest day is 15 March 2028, the days of
  // March 2028 begin with 15 and those of April with 1, while the months of 2028 begin with March.
  const isFirstYear = year === earliest.year;
  const isLastYear = year === latest.year;
  const firstDay = isFirstYear && month === earliest.month ? earliest.day : 1;
  const lastDay = isLastYear && month === latest.month ? latest.day : daysIn({ year, month, day: 1 });
  return {
    days: formatNumbersSlotMachineData(range(firstDay, lastDay)),
    months: monthItems(isFirstYear ? earliest.month : 0, isLastYear ? latest.month : 11),
    years: formatNumbersSlotMachineData(range(earliest.year, latest.year)),
  };
}
