/*
 * Turns the bars of a period into a chart with two series, goal reached and goal missed, and a
 * goal line. Amounts come in as millilitres and are converted to the displayed unit here.
 */
import { StatisticsChart } from '@/_shared/blocks/statistics/StatisticsChart';
import { translate } from '@/app/core/translate';
import type { WaterTrackingUnit } from '../../model/hubEnums';
import { inUnit, waterText } from '../model/quantities';
import { BarLevel, type Bar, type GoalPoint } from '../model/statistics';
import { goalColors } from '../model/waterColors';

interface IntakeChartProps {
  bars: readonly Bar[];
  goalLines: readonly GoalPoint[][];
  unit: WaterTrackingUnit;
}

export function IntakeChart({ bars, goalLines, unit }: IntakeChartProps) {
  // A bar counts in the series of its own level and is 0 in the other, so both series keep one
  // value for each column. A bar without data is 0 in both.
  const seriesOf = (level: Bar['level'], name: string, color: string) => {
    const amounts = bars.map((bar) => (bar.level === level ? bar.amount : 0));
    // Added up in millilitres, since `waterText` does the conversion itself.
    const sum = amounts.reduce((total, amount) => total + amount, 0);
    const values = amounts.map((amount) => inUnit(amount, unit));
    return { name: translate(name), color, values, summary: waterText(sum, unit) };
  };
  // The chart draws steps between points itself. If a day has several points, its goal is the first one.
  const points = goalLines.flat();
  // Points are matched to bars by title, and a bar without a point gets a goal of 0.
  const goals = bars.map(({ title }) => inUnit(points.find(({ x }) => x === title)?.y ?? 0, unit));

  return (
    <StatisticsChart
      title={translate('WIDGET.WATER_TRACKING_STATISTICS.CHART_TITLE')}
      unit={unit}
      columns={bars.map(({ title }) => ({ label: title }))}
      series={[
        seriesOf(BarLevel.ACHIEVED, 'WIDGET.WATER_TRACKING_STATISTICS.GOAL_ACHIEVED_TITLE', goalColors.achieved),
        seriesOf(BarLevel.MISSED, 'WIDGET.WATER_TRACKING_STATISTICS.GOAL_NOT_ACHIEVED_TITLE', goalColors.missed),
      ]}
      goal={{ name: translate('HUBS.WIDGET.DAILY_GOAL'), values: goals }}
    />
  );
}
