import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Chart } from '@/_shared/design-system/components/charts/Chart';
import { Legend } from '@/_shared/design-system/components/charts/Legend';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { DataVizPanelChartType } from '@/_shared/design-system/model/DataVizPanelChartType';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';

export interface Series {
  name: string;
  /** One for each column. */
  values: readonly number[];
  /** By default the next colour of the palette. */
  color?: string;
  /** Shown in the legend instead of the series' sum. */
  summary?: string;
}

interface StatisticsChartProps {
  title: string;
  /** Of the values: "kWh". */
  unit?: string;
  /** The result of `columnsOf`. */
  columns: readonly { label: string }[];
  /** Several series are stacked, and get a legend. */
  series: readonly Series[];
  /** Also for a single series. */
  hasLegend?: boolean;
  /** A line across the bars, with a height for each column. */
  goal?: { name: string; values: readonly number[] };
  /** Shown instead of a chart without values. */
  emptyText?: string;
  barWidth?: number;
}

const palette = [
  'kuv_sem_color_accent_primary',
  'kuv_sem_color_indicator_secondary',
  'kuv_sem_color_theme_eco',
  'kuv_sem_color_sentiment_neutralNegative',
  'kuv_sem_color_theme_favorite',
  'kuv_sem_color_theme_rapid',
] as const;

const sumOf = (values: readonly number[]) => values.reduce((sum, value) => sum + (value || 0), 0);

/** Bars over the columns of a period, on their card. */
export function StatisticsChart(props: StatisticsChartProps) {
  const { title, unit = '', columns, series, goal, emptyText, barWidth } = props;
  const { hasLegend = series.length > 1 || !!goal } = props;
  const { colors } = useDesignSystem().semanticTkn;
  const colored = series.map((one, place) => ({
    ...one,
    color: one.color ?? colors[palette[place % palette.length]!],
  }));
  const goalColor = colors.kuv_sem_color_onSurface_primary;
  const legend = [
    ...colored.map(({ name, color, values, summary }) => ({
      label: name,
      badgeColor: color,
      value: summary ?? withUnit(sumOf(values), unit),
    })),
    ...(goal ? [{ label: goal.name, badgeColor: goalColor }] : []),
  ];
  const isEmpty = !series.some(({ values }) => values.some((value) => value > 0));

  return (
    <CardFrame padding={16} gap={12} borderRadiusKey="kuv_sem_border_radius_lg">
      <Typography variant="body_md_bold" headingLevel={3}>
        {unit ? `${title} (${unit})` : title}
      </Typography>
      <Chart
        chartType={DataVizPanelChartType.BAR}
        chartData={colored.map(({ values, color }) =>
          columns.map(({ label }, place) => ({ label, color, y: values[place] ?? 0 })),
        )}
        emptyText={emptyText ?? translate('BLOCKS.STATISTICS.NOTHING')}
        barWidth={barWidth}
        goal={goal && { values: goal.values, color: goalColor }}
      />
      {!isEmpty && hasLegend && <Legend data={legend} />}
    </CardFrame>
  );
}
