interface Size {
  width: number;
  height: number;
}

const LONGEST = { ios: 1500, other: 5000 };
const NARROWEST = 480;
const WIDEST_FROM_LIBRARY = 1080;

/** What the service takes. */
export const MOST_BYTES = 512 * 1024;
export const START_QUALITY = { ios: 0.6, other: 1 };
export const QUALITY_STEP = 0.1;

const atWidth = ({ width, height }: Size, wanted: number): Size => ({
  width: wanted,
  height: Math.round((height * wanted) / width),
});

/** The size in which a photo is sent, so that a label can still be read. */
export function labelSize(photo: Size, { isIos, isFromLibrary }: { isIos: boolean; isFromLibrary: boolean }): Size {
  const share = Math.min(1, LONGEST[isIos ? 'ios' : 'other'] / Math.max(photo.width, photo.height));
  const size = { width: Math.round(photo.width * share), height: Math.round(photo.height * share) };
  if (size.width < NARROWEST) return atWidth(photo, NARROWEST);
  return isFromLibrary && size.width > WIDEST_FROM_LIBRARY ? atWidth(photo, WIDEST_FROM_LIBRARY) : size;
}

/** Past the frame's line. */
const INSET = 70;

/** The part of a photo that lies within the label's frame, whose corner the guide over the camera shows. */
export function labelArea({ width, height }: Size, corner: { x: number; y: number }) {
  const [originX, originY] = [corner.x + INSET, corner.y + INSET];
  return {
    originX,
    originY,
    width: Math.min((width * 1.33) / 2, width - originX),
    height: Math.min(height / 2, height - originY),
  };
}
