/*
 * Checks the small pure functions behind lists, rows and sliders: filling up an array, choosing a
 * row's background, recognising icon names, rounding to a scale and reordering by drag. The
 * functions are called directly with plain values and nothing is rendered, so a failure points at
 * the arithmetic or the lookup itself.
 */
import { expect, test } from 'vitest';
import { fallbackBackgroundColor } from './fallbackBackgroundColor';
import { isValidIconMonochromeMapKey } from './isValidIconMonochromeMapKey';
import { padEnd } from './padEnd';
import { orderAfterDrag, topOfRow } from './rowPlaces';
import { nearestValue, sliderScale } from './sliderScale';
import { createDesignTokens } from './tokens/createDesignTokens';

test('a list is filled up to a length, also where it has gaps', () => {
  const list = [1, 2, 3];
  // Compares by reference: a list that is long enough comes back as the same array, not as a copy.
  expect(padEnd(list, 2, 0)).toBe(list);
  expect(padEnd(['a', null], 4, 'f')).toEqual(['a', 'f', 'f', 'f']);
});

test('the background of a row', () => {
  const { colors: semanticColors } = createDesignTokens('light').semanticTkn;
  const backgroundColorKey = 'kuv_sem_color_surface_containerLow';
  // An explicit colour wins over a key, and a key without a colour gives undefined instead of an
  // error.
  expect(fallbackBackgroundColor({ semanticColors, backgroundColor: 'red', backgroundColorKey })).toBe('red');
  expect(fallbackBackgroundColor({ semanticColors, backgroundColorKey })).toBe('#FFFFFF');
  expect(fallbackBackgroundColor({ semanticColors, backgroundColorKey: 'unknown' })).toBeUndefined();
  expect(fallbackBackgroundColor({ semanticColors, backgroundColor: '' })).toBe('transparent');
});

test('the name of a prototype member is not an icon', () => {
  expect(isValidIconMonochromeMapKey('icon.cross.info')).toBe(true);
  // Every object inherits toString, so a bare "in" check on a map would take it for a key.
  expect(isValidIconMonochromeMapKey('toString')).toBe(false);
});

test.each([
  { scale: { min: 0, max: 1, step: 0.1 }, value: 0.31, nearest: 0.3 },
  { scale: { min: 0, max: 10, step: 4 }, value: 9.9, nearest: 8 },
  { scale: { min: 0, max: 10, step: 4 }, value: 12, nearest: 10 },
  { scale: { min: 5, max: 3, step: 0 }, value: 4, nearest: 5 },
  { scale: { min: Number.NaN, max: Infinity }, value: Number.NaN, nearest: 0 },
  { scale: { min: -2, max: 2, step: 1 }, value: -0.6, nearest: -1 },
])('$value on the scale $scale is $nearest', ({ scale, value, nearest }) => {
  // For 9.9 with step 4, 9.9 / 4 rounds to 2 steps and gives 8; 12 is beyond the end and gives
  // max, though 10 is no multiple of 4.
  expect(nearestValue(sliderScale(scale), value)).toBe(nearest);
});

test('a dragged row goes where it covers more than half of another, however high they are', () => {
  const order = ['low', 'high', 'last'];
  const heights = { low: 40, high: 200, last: 40 };
  expect(topOfRow(order, heights, 10, 'last')).toBe(260);
  expect(topOfRow(order, heights, 10)).toBe(300);
  // Without the dragged row, "high" spans 0 to 200 with its middle at 100, so a top of 99 still
  // lies before it and 101 after it.
  expect(orderAfterDrag(order, heights, 10, 'low', 99)).toEqual(order);
  expect(orderAfterDrag(order, heights, 10, 'low', 101)).toEqual(['high', 'low', 'last']);
  expect(orderAfterDrag(order, heights, 10, 'last', -50)).toEqual(['last', 'low', 'high']);
});
