/*
 * Turns the series of a bar chart into columns, where the values at the same index are stacked in
 * the order of the series. Labels come from the points, or from the number of columns if no point
 * has one.
 */
import type { BarPoint } from './ChartProps';

/**
 * Used as they stand when there are exactly 12 columns without labels of their own.
 */
const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];
/** Every third day of a month. */
const DAYS = new Set([1, 4, 7, 10, 13, 16, 19, 22, 25, 28, 31]);

/**
 * The parts adjoin, starting at 0, and the last one ends at `total`.
 */
export interface BarColumn {
  label: string;
  total: number;
  /** From bottom to top. */
  parts: { from: number; to: number; color: string }[];
}

/** The bars of a chart, each with the stacked values of all series. */
export function barColumns(series: readonly (readonly BarPoint[])[]): BarColumn[] {
  // The longest series decides. The 0 covers an empty list, for which `Math.max` would return
  // -Infinity.
  const count = Math.max(0, ...series.map(({ length }) => length));
  // A single label in any series switches the usual ones off for the whole chart.
  const hasLabels = series.some((points) => points.some(({ label }) => label));
  // With 30 columns, index 3 gives "4" and index 4 an empty text; with fewer than 12, all are
  // empty.
  const usualLabel = (index: number) => {
    if (count === MONTHS.length) return MONTHS[index] ?? '';
    return count > MONTHS.length && DAYS.has(index + 1) ? String(index + 1) : '';
  };

  // Values of 2, 0 and 3 at one index give the parts 0 to 2 and 2 to 5, and a total of 5.
  return Array.from({ length: count }, (_, index) => {
    let total = 0;
    const parts = series.flatMap((points) => {
      const { y = 0, color = '' } = points[index] ?? {};
      // Written as a negation so that NaN is dropped too. Infinity would make the total, and every
      // part above it, infinite.
      if (!(y > 0) || y === Infinity) return [];
      const from = total;
      total += y;
      return [{ from, to: total, color }];
    });
    // The first series with a label at this index wins.
    const label = series.map((points) => points[index]?.label).find(Boolean) ?? '';
    return { label: hasLabels ? label : usualLabel(index), total, parts };
  });
}
