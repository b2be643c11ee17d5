/*
 * Computes periods of the calendar, their titles, their chart columns and the totals of records in
 * those columns. `periodOf` turns a unit and an offset into a first and a last day, and the other
 * functions work from that result. Columns and records meet through text keys, so `columnsOf` and
 * `columnKeys` must build them in the same form.
 */
import {
  dateOf,
  dateText,
  firstWeekday,
  isoDay,
  nearDayText,
  twoDigits,
  weekdayOf,
  type Moment,
} from '@/app/core/dates';
import { numberOf, type Reading } from '@/app/core/units';

export type PeriodUnit = 'day' | 'week' | 'month' | 'halfYear' | 'year';

export interface Period {
  unit: PeriodUnit;
  /** 0 is the current one, -1 the one before. */
  offset: number;
  /** Its first and its last day: "2026-03-09". */
  from: string;
  to: string;
}

/** A column of a period's chart: an hour of a day, a day of a week or month, a month of anything longer. */
export interface PeriodColumn {
  label: string;
  /** Dates with the same key belong to the same column. */
  key: string;
}

/**
 * Counts in calendar days rather than milliseconds, because a day on which the clocks change
 * doesn't have 24 hours. `Date` carries over by itself: day 0 of March is the last day of
 * February.
 */
const dayAfter = (date: Date, days: number) => new Date(date.getFullYear(), date.getMonth(), date.getDate() + days);

/**
 * Rounds down to the start of a block of months. For May and a length of 6, offset -1 gives month
 * (0 - 1) * 6 = -6, which is July of the year before.
 */
const ofMonths = (length: number) => (today: Date, offset: number) =>
  new Date(today.getFullYear(), (Math.floor(today.getMonth() / length) + offset) * length);

const firstDays: Record<PeriodUnit, (today: Date, offset: number, weekStart: number) => Date> = {
  day: dayAfter,
  // Adding 7 keeps the remainder from being negative: a Monday (0) in weeks that begin on Sunday
  // (6) is (0 - 6 + 7) % 7 = 1 day after the start.
  week: (today, offset, weekStart) => dayAfter(today, 7 * offset - ((weekdayOf(today) - weekStart + 7) % 7)),
  month: ofMonths(1),
  halfYear: ofMonths(6),
  year: ofMonths(12),
};

export function periodOf(unit: PeriodUnit, offset: number, today: Moment, weekStart = firstWeekday()): Period {
  const firstDay = (steps: number) => firstDays[unit](dateOf(today), steps, weekStart);
  // The last day is the one before the next period begins, so no length of a month is needed: for
  // February 2024 it is 1 March less one day, the 29th.
  return { unit, offset, from: isoDay(firstDay(offset)), to: isoDay(dayAfter(firstDay(offset + 1), -1)) };
}

const titles: Record<PeriodUnit, (period: Period, today: Moment) => string> = {
  day: ({ from }, today) => nearDayText(from, today),
  week: ({ from, to }) =>
    `${dateText(from, { day: 'numeric', month: 'short' })} – ${dateText(to, { day: 'numeric', month: 'short', year: 'numeric' })}`,
  month: ({ from }) => dateText(from, { month: 'long', year: 'numeric' }),
  halfYear: ({ from, to }) =>
    `${dateText(from, { month: 'short' })} – ${dateText(to, { month: 'short', year: 'numeric' })}`,
  year: ({ from }) => dateText(from, { year: 'numeric' }),
};

export const periodTitle = (period: Period, today: Moment): string => titles[period.unit](period, today);

const monthKey = (date: Date) => isoDay(date).slice(0, 7);
const columnKeys: Record<PeriodUnit, (date: Date) => string> = {
  day: (date) => `${isoDay(date)}T${twoDigits(date.getHours())}`,
  week: isoDay,
  month: isoDay,
  halfYear: monthKey,
  year: monthKey,
};

export function columnsOf({ unit, from, to }: Period): PeriodColumn[] {
  const first = dateOf(from);
  const columns = (length: number, column: (index: number) => PeriodColumn) =>
    Array.from({ length }, (_, index) => column(index));

  if (unit === 'day') return columns(24, (hour) => ({ label: twoDigits(hour), key: `${from}T${twoDigits(hour)}` }));
  if (unit === 'month') {
    // The date of the last day is also the number of days in the month.
    return columns(dateOf(to).getDate(), (index) => ({
      label: String(index + 1),
      key: isoDay(dayAfter(first, index)),
    }));
  }
  if (unit === 'week') {
    return columns(7, (index) => {
      const day = dayAfter(first, index);
      return { label: dateText(day, { weekday: 'short' }), key: isoDay(day) };
    });
  }
  return columns(unit === 'year' ? 12 : 6, (index) => {
    const month = new Date(first.getFullYear(), first.getMonth() + index);
    return { label: dateText(month, { month: 'short' }), key: monthKey(month) };
  });
}

/** The sum of each column. Records outside the period, or with an invalid value, are ignored. */
export function columnTotals(period: Period, records: readonly { at: Moment; value: Reading }[]): number[] {
  // Sums up every key, also those outside the period; they drop out below, where only the period's
  // own columns are looked up.
  const totals = new Map<string, number>();
  for (const { at, value } of records) {
    const key = columnKeys[period.unit](dateOf(at));
    totals.set(key, (totals.get(key) ?? 0) + (numberOf(value) ?? 0));
  }
  return columnsOf(period).map(({ key }) => totals.get(key) ?? 0);
}
