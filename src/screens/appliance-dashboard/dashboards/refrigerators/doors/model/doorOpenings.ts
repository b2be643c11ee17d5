import { addDays, differenceInCalendarDays } from 'date-fns';
import { columnTotals, type Period } from '@/_shared/blocks/statistics/model/periods';
import { dateOf, isoDay } from '@/app/core/dates';
import type { DoorOpeningRecord } from '@/services/model/records/statistics';
import type { DoorFilter } from './doorSections';

/** `x` is the weekday (Monday is 1) or the month (January is 0). */
export interface Bar {
  x: number;
  y: number;
}

const doorMarks: Record<DoorFilter, string> = { REF: 'Z1', FRE: 'Z2', CHI: 'Z2', BOTH: '' };

export const generateCoordinatesGraphic = (length: number, first: number): Bar[] =>
  Array.from({ length }, (_, index) => ({ x: first + index, y: 0 }));

/** The openings per day for a week, or per month for a half-year. */
export function barsOf(
  period: Period,
  records: readonly (Partial<DoorOpeningRecord> | null)[],
  filter: DoorFilter,
): Bar[] {
  const counted = records.filter((record) => (record?.doorKey ?? '').includes(doorMarks[filter]));
  const totals = columnTotals(
    period,
    counted.map((record) => ({ at: record?.date?.slice(0, 10) ?? '', value: record?.value })),
  );
  const first = period.unit === 'week' ? 1 : dateOf(period.from).getMonth();
  return generateCoordinatesGraphic(totals.length, first).map((bar, index) => ({ ...bar, y: totals[index] ?? 0 }));
}

/** The previous period's openings to compare with. A period that is still running has as many days as have passed. */
export function comparableOf(
  records: readonly (Partial<DoorOpeningRecord> | null)[],
  { previous, period, today }: { previous: Period; period: Period; today: string },
) {
  if (period.to < today) return records;
  const daysSoFar = differenceInCalendarDays(dateOf(today), dateOf(period.from));
  const last = isoDay(addDays(dateOf(previous.from), daysSoFar));
  return records.filter((record) => (record?.date ?? '').slice(0, 10) <= last);
}

export interface Summary {
  total: number;
  /** Calculated from bars with a value above 0; undefined if there are none. */
  average?: number;
  lowest?: number;
  highest?: number;
}

export function summaryOf(bars: readonly Bar[]): Summary {
  const counts = bars.map(({ y }) => y).filter((count) => count > 0);
  const total = counts.reduce((sum, count) => sum + count, 0);
  if (total === 0) return { total };
  return {
    total,
    average: Math.ceil(total / counts.length),
    lowest: Math.min(...counts),
    highest: Math.max(...counts),
  };
}

/** Undefined if there were no openings in the previous period. */
export const comparisonOf = (total: number, previous: number) =>
  previous > 0
    ? { isHigher: total > previous, percentage: Math.ceil((Math.abs(total - previous) * 100) / previous) }
    : undefined;
