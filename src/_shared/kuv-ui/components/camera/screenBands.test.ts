/*
 * Checks the bands of a screen and the offsets derived from them against worked numbers.
 */
import { expect, test } from 'vitest';
import { getLast30PercentOfScreenWidth, rightOffsetOf } from './model/screenBands';

test.each([
  [undefined, 0],
  [0, 0],
  [100, 300],
  [170, 270],
  [250, 116.67],
  [360, 52.31],
])('a rectangle drawn to the left from %s ends %s from the right edge', (x, offset) => {
  expect(rightOffsetOf(x, 400)).toBeCloseTo(offset, 2);
});

test('the width of a screen can be a fraction', () => {
  // The band starts at 392.5 - 78 = 314.5, which rounds up to 315.
  const band = getLast30PercentOfScreenWidth(392.5);
  expect([band[0], band.at(-1)]).toEqual([315, 392]);
});
