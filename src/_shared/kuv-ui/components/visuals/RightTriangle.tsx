import { View } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';

interface RightTriangleProps {
  /** The point on the chart. */
  x: number;
  y: number;
  /** What the point stands for. Charts give it to all their marks. */
  datum?: unknown;
}

/** Marks a point of a chart from its right side. */
export const RightTriangle = ({ x, y }: RightTriangleProps) => (
  <View
    style={{
      position: 'absolute',
      left: x,
      top: y - 4,
      width: 0,
      height: 0,
      borderStyle: 'solid',
      borderWidth: 4,
      borderRightWidth: 0,
      borderLeftWidth: 6,
      borderColor: colors.transparent,
      borderLeftColor: colors.silverChalice,
    }}
  />
);
