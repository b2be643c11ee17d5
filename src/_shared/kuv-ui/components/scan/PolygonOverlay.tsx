import { colors } from '@/_shared/design-system/model/legacyColors';
import { closedPath, polygons, xyPoints, type PolygonType } from './model/polygons';
import { Shade } from './Shade';

export interface PolygonOverlayProps {
  maskType: PolygonType;
  /** The size of the picture on the screen. */
  rect: { w: number; h: number };
  /** For the virtual wine cellar, whose frame has the colour of its wines. */
  isVWC?: boolean;
}

/** Shows where the label belongs. */
export const PolygonOverlay = ({ maskType, rect: { w, h }, isVWC }: PolygonOverlayProps) => (
  <Shade
    width={w}
    height={h}
    hole={closedPath(xyPoints(w, h, polygons[maskType]))}
    lineColor={isVWC ? colors.champagne : colors.solidWhite}
  />
);
