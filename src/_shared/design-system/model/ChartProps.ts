import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';
import type { DataVizPanelChartType } from './DataVizPanelChartType';
import type { LevelBarType } from './LevelBarType';

interface Described {
  /** Replaces the generated description of the values for screen readers. */
  accessibilityLabel?: string;
}

export interface PieSlice {
  /** The name of the slice, only for screen readers. */
  x?: string | number;
  y: number;
  color: string;
}

export interface ChartPieProps extends Described {
  chartData?: readonly PieSlice[];
  /** An icon in the middle of the ring. */
  pieIcon?: IconMonochromeName;
}

export interface LevelBarData {
  x: string;
  y: number;
  color: string;
}

export interface LevelBound {
  label?: string;
  value?: number;
}

export interface ChartLevelBarProps {
  chartData?: readonly LevelBarData[];
  levelBarType?: LevelBarType;
  /** The start of all bars; by default the smallest value. */
  min?: LevelBound;
  /** A mark in between. */
  medium?: LevelBound;
  /** By default the largest value. */
  max?: LevelBound;
}

export interface BarPoint {
  /** Shown below the bar. Without labels, 12 bars are months and more are days. */
  label?: string;
  y: number;
  color: string;
}

export interface ChartBarProps extends Described {
  /** Each series has one point per bar. Several series are stacked. */
  chartData?: readonly (readonly BarPoint[])[];
  /** By default it depends on the number of bars. */
  barWidth?: number;
  /** A line across the bars, with one value per bar. */
  goal?: { values: readonly number[]; color: string };
  /** The labels of the vertical axis, the lowest first. Numeric ones also set its range. */
  customYLabels?: readonly string[];
  /** Shown instead of the axes when there is no data. */
  emptyText?: string;
}

export interface AreaPoint {
  /** Shown below the point, with `showXLabels`. */
  label?: string;
  x: number;
  y: number;
  color: string;
}

export interface ChartStackedAreaProps extends Described {
  chartData?: readonly (readonly AreaPoint[])[];
  showXLabels?: boolean;
  /** Shown instead of the axes when there is no data. */
  emptyText?: string;
  customYLabels?: readonly string[];
}

export type ChartProps =
  | ({ chartType: typeof DataVizPanelChartType.PIE } & ChartPieProps)
  | ({ chartType: typeof DataVizPanelChartType.LEVEL_BAR } & ChartLevelBarProps)
  | ({ chartType: typeof DataVizPanelChartType.BAR } & ChartBarProps)
  | ({ chartType: typeof DataVizPanelChartType.STACKED_AREA } & ChartStackedAreaProps)
  | { chartType?: undefined; chartData?: undefined };
