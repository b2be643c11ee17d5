import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';
import type { DataVizPanelChartType } from './DataVizPanelChartType';
import type { LevelBarType } from './LevelBarType';

interface Described {
  /** Replaces the spoken list of the values. */
  accessibilityLabel?: string;
}

export interface PieSlice {
  /** What the slice stands for; only spoken. */
  x?: string | number;
  y: number;
  color: string;
}

export interface ChartPieProps extends Described {
  chartData?: readonly PieSlice[];
  /** Stands in the middle of the ring. */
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
  /** Of every bar; by default the smallest value of all. */
  min?: LevelBound;
  /** A mark in between. */
  medium?: LevelBound;
  /** By default the largest value of all. */
  max?: LevelBound;
}

export interface BarPoint {
  /** Stands under the bar. Without any, 12 bars are months and more of them days. */
  label?: string;
  y: number;
  color: string;
}

export interface ChartBarProps extends Described {
  /** A series has a point for each bar. Several series lie on top of each other. */
  chartData?: readonly (readonly BarPoint[])[];
  /** Else it follows from the number of bars. */
  barWidth?: number;
  /** A line across the bars, with a value for each. */
  goal?: { values: readonly number[]; color: string };
  /** Texts for the vertical axis, the lowest first. Numbers also set its range. */
  customYLabels?: readonly string[];
  /** Said in place of the axes when there is nothing to draw. */
  emptyText?: string;
}

export interface AreaPoint {
  /** Stands under the point, with `showXLabels`. */
  label?: string;
  x: number;
  y: number;
  color: string;
}

export interface ChartStackedAreaProps extends Described {
  chartData?: readonly (readonly AreaPoint[])[];
  showXLabels?: boolean;
  /** Said in place of the axes when there is nothing to draw. */
  emptyText?: string;
  customYLabels?: readonly string[];
}

export type ChartProps =
  | ({ chartType: typeof DataVizPanelChartType.PIE } & ChartPieProps)
  | ({ chartType: typeof DataVizPanelChartType.LEVEL_BAR } & ChartLevelBarProps)
  | ({ chartType: typeof DataVizPanelChartType.BAR } & ChartBarProps)
  | ({ chartType: typeof DataVizPanelChartType.STACKED_AREA } & ChartStackedAreaProps)
  | { chartType?: undefined; chartData?: undefined };
