import { OverlayType } from './OverlayType';

/** Where a corner lies, in percent of the picture: the first one as `x1` and `y1`, and so on. */
export type Corner = Readonly<Record<string, number>>;
export interface Point {
  x: number;
  y: number;
}

const corners = (...places: readonly (readonly [number, number])[]): readonly Corner[] =>
  places.map(([x, y], index) => ({ [`x${index + 1}`]: x, [`y${index + 1}`]: y }));

const basket = corners([15, 6], [85, 6], [95, 80], [5, 80]);

/** The shapes in which labels and baskets are to be held. */
export const polygons = {
  [OverlayType.LABEL_SCAN]: corners([15, 25], [85, 25], [85, 75], [15, 75]),
  [OverlayType.VWC_VIVINO_SCAN]: corners([10, 17], [75, 17], [75, 78], [10, 78]),
  [OverlayType.VIVINO_SCAN]: corners([25, 25], [75, 25], [75, 75], [25, 75]),
  [OverlayType.DW_UPPER_BASKET]: basket,
  [OverlayType.DW_LOWER_BASKET]: basket,
};
export type PolygonType = keyof typeof polygons;

/** The corners as points of a picture of this size. */
export const xyPoints = (width: number, height: number, places: readonly Corner[]): Point[] =>
  places.map((place, index) => ({
    x: (place[`x${index + 1}`]! * width) / 100,
    y: (place[`y${index + 1}`]! * height) / 100,
  }));

export const closedPath = (points: readonly Point[]): string =>
  points.length ? `M${points.map(({ x, y }) => `${x} ${y}`).join('L')}z` : '';
