/*
 * Draws one series from a period and its records. Columns and totals are both derived from the
 * same `period`, since a value belongs to the column at its place. The period's unit also decides
 * the bar width.
 */
import { columnsOf, columnTotals, type Period } from '@/_shared/blocks/statistics/model/periods';
import { StatisticsChart } from '@/_shared/blocks/statistics/StatisticsChart';
import { barLooks, tabOf } from '../model/chartConstants';

interface BarChartProps {
  title: string;
  unit: string;
  period: Period;
  records: Parameters<typeof columnTotals>[1];
}

/** Dated values, summed up over the days or months of a period. */
export const BarChart = ({ title, unit, period, records }: BarChartProps) => (
  <StatisticsChart
    title={title}
    unit={unit}
    columns={columnsOf(period)}
    series={[{ name: title, values: columnTotals(period, records) }]}
    barWidth={barLooks[tabOf(period.unit)].barWidth}
  />
);
