/*
 * Checks the two calculations behind a label photo with plain numbers: the size a photo is scaled
 * to and the part that is cut out. No camera or image library is involved, so the expected values
 * can be worked out by hand.
 */
import { expect, test } from 'vitest';
import { labelArea, labelSize } from './model/labelPicture';

const library = { isFromLibrary: true, isIos: false };
const camera = { isFromLibrary: false, isIos: false };

test.each([
  ['a small one is enlarged', [400, 300], library, [480, 360]],
  ['one from the library has a greatest width', [6000, 4000], library, [1080, 720]],
  ['one from the camera only a longest side', [6000, 4000], camera, [5000, 3333]],
  ['on iOS', [4032, 3024], { ...camera, isIos: true }, [1500, 1125]],
  ['on iOS from the library', [4032, 3024], { ...library, isIos: true }, [1080, 810]],
] as const)('the size of a label photo: %s', (_, [width, height], how, [wide, high]) => {
  expect(labelSize({ width, height }, how)).toEqual({ width: wide, height: high });
});

test('a label is cut out within the photo, however low that is', () => {
  const area = labelArea({ width: 1080, height: 810 }, { x: 108, y: 137.7 });
  // The width is 1080 * 1.33 / 2, which floating point may not hit exactly, hence `closeTo`.
  expect([area.originX, area.originY, area.width, area.height]).toEqual([178, 207.7, expect.closeTo(718.2), 405]);
  // The frame starts at 34 + 70 = 104, so 200 - 104 = 96 is left, less than half the height, which
  // is 100.
  expect(labelArea({ width: 480, height: 200 }, { x: 48, y: 34 }).height).toBe(96);
});
