/** Where the picture is cut: the distance of each side from the left or upper edge, as shares of the picture. */
export interface CropArea {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

export type Corner = readonly [x: 'left' | 'right', y: 'top' | 'bottom'];

export const WHOLE: CropArea = { left: 0, top: 0, right: 1, bottom: 1 };
const LEAST = 0.15;

export const nearestCorner = (area: CropArea, x: number, y: number): Corner => [
  Math.abs(x - area.left) <= Math.abs(x - area.right) ? 'left' : 'right',
  Math.abs(y - area.top) <= Math.abs(y - area.bottom) ? 'top' : 'bottom',
];

/** A corner stays within the picture, and away from the opposite one. */
export function moveCorner(area: CropArea, [side, edge]: Corner, x: number, y: number): CropArea {
  const within = (value: number, from: number, to: number) => Math.max(from, Math.min(value, to));
  return {
    ...area,
    [side]: side === 'left' ? within(x, 0, area.right - LEAST) : within(x, area.left + LEAST, 1),
    [edge]: edge === 'top' ? within(y, 0, area.bottom - LEAST) : within(y, area.top + LEAST, 1),
  };
}

/** In the picture's own points. Each side is rounded by itself, as phones refuse what reaches beyond the picture. */
export const pointsOf = (
  { left, top, right, bottom }: CropArea,
  { width, height }: { width: number; height: number },
) => ({
  originX: Math.round(left * width),
  originY: Math.round(top * height),
  width: Math.round(right * width) - Math.round(left * width),
  height: Math.round(bottom * height) - Math.round(top * height),
});
