import { StyleSheet } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { Path, Svg } from '@/media/icons/Svg';
import type { PolygonOverlayProps } from './PolygonOverlay';
import { closedPath, polygons, xyPoints, type Point } from './model/polygons';

/** A line across, at a share of the way from the back of the basket to its front. */
const across = ([backLeft, backRight, frontRight, frontLeft]: readonly Point[], share: number) => {
  const between = (from: Point, to: Point) => `${from.x + (to.x - from.x) * share} ${from.y + (to.y - from.y) * share}`;
  return `M${between(backLeft!, frontLeft!)}L${between(backRight!, frontRight!)}`;
};

/** A dishwasher's basket as it's seen from above, pulled out. */
export function PolygonOverlay_DW({ maskType, rect: { w, h } }: PolygonOverlayProps) {
  const points = xyPoints(w, h, polygons[maskType]);
  const line = { fill: 'none', stroke: colors.solidWhite, strokeLinejoin: 'round' } as const;
  return (
    <Svg width={w} height={h} style={StyleSheet.absoluteFill}>
      <Path d={closedPath(points)} {...line} strokeWidth={4} />
      <Path d={across(points, 1 / 3) + across(points, 2 / 3)} {...line} strokeWidth={1.5} strokeDasharray="6 6" />
    </Svg>
  );
}
