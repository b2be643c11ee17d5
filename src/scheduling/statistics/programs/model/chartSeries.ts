export interface ChartPoint {
  count: number;
  /** The label of its bar. */
  date: string;
  /** Both are undefined for a point that only fills a gap. */
  programName?: string;
  color?: string;
}

/** A layer of a stacked chart: a point for each bar. */
export type ChartSeries = ChartPoint[];

/** One layer per point, with a value only at that point's bar. */
export function fillEmptyDates(
  points: readonly ChartPoint[],
  labels: readonly string[],
  ignoreCase: boolean,
): ChartSeries[] {
  const plain = (label: string) => (ignoreCase ? label.toUpperCase() : label);
  return points.map((point) =>
    labels.map((date) => (plain(date) === plain(point.date) ? { ...point } : { count: 0, date })),
  );
}
