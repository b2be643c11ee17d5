import type { ComponentType, ReactNode } from 'react';
import type { GlyphName } from '@/media/icons/model/glyphs';

export interface StatisticsPoint {
  /** Under the chart, such as the day. */
  label: string;
  value: number;
  /** The value as people read it. */
  text?: string;
  /** More about the point, which stands under the value while the point is touched. */
  note?: string;
  glyph?: GlyphName;
}

export interface StatisticsChartProps {
  title?: string;
  /** Beside the title. */
  buttons?: ReactNode;
  data?: readonly StatisticsPoint[];
  /** Stands in place of the chart while there are no data. */
  emptyText?: string;
  /** Of the curve. */
  color?: string;
  /** Drawn at each point. */
  Mark?: ComponentType<{ x: number; y: number; datum?: StatisticsPoint }>;
}
