/*
 * Checks bubble and text sizes for a base of 400, on and around the limits.
 */
import { expect, test } from 'vitest';
import { getSizeByValue } from './model/getSizeByValue';

// A share of exactly 25% keeps the 1.2 font factor. 0 of 0 gives NaN, which matches no limit and
// takes the defaults.
test.each([
  [1, 10, 80, 10, 24],
  [2, 10, 80, 10, 24],
  [21, 100, 84, 12, 28.8],
  [25, 100, 100, 12, 28.8],
  [3, 10, 120, 14, 33.6],
  [35, 100, 112, 14, 33.6],
  [45, 100, 128, 14, 33.6],
  [6, 10, 128, 16, 38.4],
  [0, 0, 80, 10, 24],
])('%i of %i bottles', (value, total, size, title, figure) => {
  const bubble = getSizeByValue(value, 400, total);
  expect([bubble.size, bubble.borderRadiusSize, bubble.titleSize, bubble.valueSize]).toEqual(
    [size, size / 2, title, figure].map((expected) => expect.closeTo(expected, 5)),
  );
});
