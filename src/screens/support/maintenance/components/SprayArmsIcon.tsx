/*
 * Draws a white line symbol on a disc. The given color fills the disc, not the lines, and the
 * other props are spread last, so a caller can change the size of 48.
 */
import type { IconProps } from '@/media/icons/model/IconData';
import { Circle, Path, Svg } from '@/media/icons/Svg';

const line = { fill: 'none', stroke: '#FFF', strokeLinecap: 'round' } as const;
/**
 * Three strokes around x: fan(16) gives "M16 24V12M13 24l-5-9M19 24l3-9". The second fan is
 * mirrored by the matrix, which maps x to 48 - x, so 16 lands on 32.
 */
const fan = (x: number) => `M${x} 24V12M${x - 3} 24l-5-9M${x + 3} 24l3-9`;

export const SprayArmsIcon = ({ color, ...drawing }: IconProps) => (
  <Svg width={48} height={48} viewBox="0 0 48 48" {...drawing}>
    <Circle cx={24} cy={24} r={24} fill={color ?? '#D0021B'} />
    <Path {...line} strokeWidth={3.5} d="M11 30h26M24 30v7" />
    <Path {...line} strokeWidth={1.8} strokeDasharray="0.1 3.2" d={fan(16)} />
    <Path {...line} strokeWidth={1.8} strokeDasharray="0.1 3.2" d={fan(16)} transform="matrix(-1 0 0 1 48 0)" />
  </Svg>
);
