import { StyleSheet } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { Path, Svg } from '@/media/icons/Svg';

interface ShadeProps {
  width: number;
  height: number;
  /** What stays bright, as SVG path data. */
  hole: string;
  lineColor?: string;
}

/** Darkens a picture around the part that counts. */
export const Shade = ({ width, height, hole, lineColor }: ShadeProps) => (
  <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
    <Path d={`M0 0H${width}V${height}H0z${hole}`} fill={colors.blackAlpha5} fillRule="evenodd" />
    {lineColor && <Path d={hole} fill="none" stroke={lineColor} strokeWidth={3} strokeLinejoin="round" />}
  </Svg>
);
