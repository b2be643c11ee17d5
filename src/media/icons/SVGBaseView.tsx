import { Svg } from './Svg';
import type { SvgProps } from './model/IconData';

/** The root of the kit's icons. */
export const SVGBaseView = ({ width = 24, height = 24, viewBox = '0 0 24 24', ...props }: SvgProps) => (
  <Svg width={width} height={height} viewBox={viewBox} {...props} />
);
