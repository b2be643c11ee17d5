/*
 * Draws a pie of the given shares and lists below it what part of their sum each one is. The pie
 * gets the values as they are; only the rows are turned into percentages.
 */
import { Panel } from '@/_shared/design-system/components/cards/Panel';
import { Chart } from '@/_shared/design-system/components/charts/Chart';
import { Divider } from '@/_shared/design-system/components/charts/Divider';
import type { ChartPieProps } from '@/_shared/design-system/model/ChartProps';
import { DataVizPanelChartType } from '@/_shared/design-system/model/DataVizPanelChartType';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import { paintOf, type ChartColor } from '../model/LegendItem';
import { LegendaList } from './LegendaList';

interface PieChartProps {
  title?: string;
  /** In any one unit. The rows below the pie tell each one's share of all, after its `text`. */
  shares: readonly { label: string; value: number; color: ChartColor; text?: string }[];
  icon: ChartPieProps['pieIcon'];
}

export function PieChart({ title, shares, icon }: PieChartProps) {
  const whole = shares.reduce((sum, { value }) => sum + value, 0);
  // Shares of 4 and 0.3 make 93 and 7 per cent. If all are 0, 0 / 0 is NaN and `|| 0` makes it 0.
  // Labels stay text keys here, because the list translates them itself.
  const rows = shares.map(({ label, value, color, text }) => ({
    label,
    color,
    value: [text, withUnit(Math.round((100 * value) / whole) || 0, '%')]
      .filter((part) => part !== undefined)
      .join(' · '),
  }));
  return (
    <Panel title={title}>
      <Chart
        chartType={DataVizPanelChartType.PIE}
        chartData={shares.map(({ label, value, color }) => ({ x: translate(label), y: value, color: paintOf(color) }))}
        pieIcon={icon}
      />
      <Divider />
      <LegendaList data={rows} />
    </Panel>
  );
}
