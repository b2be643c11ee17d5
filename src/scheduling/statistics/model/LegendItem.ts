import { theme, type KitColor } from '@/_shared/design-system/model/kitTheme';
import { colors, type LegacyColor } from '@/_shared/design-system/model/legacyColors';
import { withUnit } from '@/app/core/units';

/** A colour name of either palette, or a hex value. */
export type ChartColor = KitColor | LegacyColor | `#${string}`;

export interface LegendItem {
  /** A text key. */
  label: string;
  color?: ChartColor;
  /** A short mark before the label, such as a rank. */
  index?: string | number;
  value?: string | number;
  percentage?: boolean;
}

/** The palette's `orangeYellow` is darkened for texts; in a chart it has to read as yellow. */
const palettes: Readonly<Record<string, string | undefined>> = { ...colors, ...theme.colors, orangeYellow: '#FFB000' };

export const paintOf = (color: ChartColor) => palettes[color] ?? color;

/** '' for an item without a value. 0 counts as a value. */
export function legendValue({ value, percentage }: LegendItem): string {
  if (!value && value !== 0) return '';
  const text = String(typeof value === 'number' ? Math.round(value) : value);
  return percentage ? withUnit(text, '%') : text;
}
