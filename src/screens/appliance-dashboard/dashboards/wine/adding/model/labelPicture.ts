interface Size {
  width: number;
  height: number;
}

const LONGEST = { ios: 1500, other: 5000 };
const NARROWEST = 480;
const WIDEST_FROM_LIBRARY = 1080;

/** The service's limit. */
export const MOST_BYTES = 512 * 1024;
export const START_QUALITY = { ios: 0.6, other: 1 };
export const QUALITY_STEP = 0.1;

const atWidth = ({ width, height }: Size, wanted: number): Size => ({
  width: wanted,
  height: Math.round((height * wanted) / width),
});

/** The size to which a photo is reduced. Labels are still readable. */
export function labelSize(photo: Size, { isIos, isFromLibrary }: { isIos: boolean; isFromLibrary: boolean }): Size {
  const share = Math.min(1, LONGEST[isIos ? 'ios' : 'other'] / Math.max(photo.width, photo.height));
  const size = { width: Math.round(photo.width * share), height: Math.round(photo.height * share) };
  if (size.width < NARROWEST) return atWidth(photo, NARROWEST);
  return isFromLibrary && size.width > WIDEST_FROM_LIBRARY ? atWidth(photo, WIDEST_FROM_LIBRARY) : size;
}

/** The width of the frame's line. */
const INSET = 70;

/** The part of a photo inside the label's frame. `corner` is the frame's corner in the camera's overlay. */
export function labelArea({ width, height }: Size, corner: { x: number; y: number }) {
  const [originX, originY] = [corner.x + INSET, corner.y + INSET];
  return {
    originX,
    originY,
    width: Math.min((width * 1.33) / 2, width - originX),
    height: Math.min(height / 2, height - originY),
  };
}
