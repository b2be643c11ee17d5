export interface ChartPoint {
  count: number;
  /** The label of its bar. */
  date: string;
  /** A point that only fills a gap has neither. */
  programName?: string;
  color?: string;
}

/** A layer of a stacked chart: a point for each bar. */
export type ChartSeries = ChartPoint[];

/** A layer for each point, empty but at the point's own bar. */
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
