/** The visible part of the map: its centre in the drawing's units, and the number of screen points per unit. */
export interface MapView {
  x: number;
  y: number;
  scale: number;
}

interface Size {
  width: number;
  height: number;
}

/** The width of the whole world in the drawing's units. */
export const WIDTH = 1000;
/** The part of the drawing that can be shown, with a margin for markers on both sides. */
const bounds = { left: -40, right: WIDTH + 40, top: 120, bottom: 720 };

/** A margin for markers at the edges. */
const MARGIN = 40;
const CLOSEST = 8;

const between = (value: number, low: number, high: number) =>
  low > high ? (low + high) / 2 : Math.min(high, Math.max(low, value));

/** Limits a view to the drawing's bounds. */
function inside({ x, y, scale }: MapView, { width, height }: Size): MapView {
  const farthest = Math.min(width / (bounds.right - bounds.left), height / (bounds.bottom - bounds.top));
  const near = between(scale, farthest, CLOSEST);
  const [halfWidth, halfHeight] = [width / 2 / near, height / 2 / near];
  return {
    x: between(x, bounds.left + halfWidth, bounds.right - halfWidth),
    y: between(y, bounds.top + halfHeight, bounds.bottom - halfHeight),
    scale: near,
  };
}

/** The closest view that includes all points. */
export function viewOf(points: readonly (readonly [number, number])[], size: Size): MapView {
  const [xs, ys] = [points.map(([x]) => x), points.map(([, y]) => y)];
  const [left, right, top, bottom] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
  const scale = Math.min(
    (size.width - 2 * MARGIN) / Math.max(1, right - left),
    (size.height - 2 * MARGIN) / Math.max(1, bottom - top),
    CLOSEST / 2,
  );
  return inside({ x: (left + right) / 2, y: (top + bottom) / 2, scale }, size);
}

export const zoomed = (view: MapView, factor: number, size: Size) =>
  inside({ ...view, scale: view.scale * factor }, size);

/** The map follows the finger. */
export const dragged = ({ x, y, scale }: MapView, dx: number, dy: number, size: Size) =>
  inside({ x: x - dx / scale, y: y - dy / scale, scale }, size);
