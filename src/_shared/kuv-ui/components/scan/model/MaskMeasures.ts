import type { Point } from './polygons';

/** Where the drum of a dryer stands in the picture, in shares of it. */
export interface MaskMeasures {
  center?: Partial<Point>;
  radius?: { x?: number };
  verteces?: readonly Point[];
}
