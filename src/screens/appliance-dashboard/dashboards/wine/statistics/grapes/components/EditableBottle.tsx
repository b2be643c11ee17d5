/*
 * Draws a bottle from two paths, an outline and the wine inside it, whose colours can be set
 * separately. Both paths are drawn for a box of 11 by 24, and the view box scales them to another
 * size.
 */
import { Path, Svg } from '@/media/icons/Svg';
import type { SvgProps } from '@/media/icons/model/IconData';

interface EditableBottleProps extends SvgProps {
  borderColor?: string;
  /** The wine's colour. */
  color?: string;
}

const OUTLINE =
  'M4 .75h3a.5.5 0 0 1 .5.5v5c0 1.6 2.75 2.6 2.75 5.2V21.5a1.75 1.75 0 0 1-1.75 1.75h-6A1.75 1.75 0 0 1 .75 21.5V11.45c0-2.6 2.75-3.6 2.75-5.2v-5a.5.5 0 0 1 .5-.5z';
/**
 * Starts at 2.25 where the outline runs at 0.75, so beside the 1.2 wide stroke a gap of 0.9
 * remains.
 */
const LIQUID = 'M2.25 12.5h6.5v8.25a1 1 0 0 1-1 1h-4.5a1 1 0 0 1-1-1z';

/** A small bottle, filled up to its shoulder. */
export const EditableBottle = ({ width, height, borderColor, color, ...props }: EditableBottleProps) => (
  <Svg {...props} width={width || 11} height={height || 24} viewBox="0 0 11 24">
    <Path d={OUTLINE} fill="none" stroke={borderColor || '#0A648B'} strokeWidth={1.2} strokeLinejoin="round" />
    <Path d={LIQUID} fill={color || '#CD2A64'} />
  </Svg>
);
