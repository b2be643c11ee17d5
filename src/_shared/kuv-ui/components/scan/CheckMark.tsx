/*
 * Draws a tick with round ends in a picture of 40 by 40; the line is stroked in `currentColor`.
 */
import { Path, Svg } from '@/media/icons/Svg';
import type { SvgProps } from '@/media/icons/model/IconData';

interface CheckMarkProps extends SvgProps {
  color?: string;
  /**
   * Sizes the tick, not the picture. It grows from the point 11, 13, so a larger value reaches
   * further right and down.
   */
  scale?: number;
}

export const CheckMark = ({ scale = 1, ...props }: CheckMarkProps) => (
  <Svg width={40} height={40} {...props}>
    <Path
      d="M0 7.5l6 6L18 1"
      transform={`translate(11 13)scale(${scale})`}
      fill="none"
      stroke="currentColor"
      strokeWidth={2.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
