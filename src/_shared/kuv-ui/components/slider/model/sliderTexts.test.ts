/*
 * Checks in two tables how slider values become text: one value at a time, then a low and a high
 * value as a selection.
 */
import { expect, test } from 'vitest';
import { selectionText, writtenValue } from './sliderTexts';

// An index past the last title gives an empty text, and minutes below ten get a leading zero.
test.each([
  [45, { unit: 'm' }, '0h 45m'],
  [65, { unit: 'm' }, '1h 05m'],
  [12000, { unit: ' W' }, '12000 W'],
  [1500, { unit: 'g', separateBy: ' ' }, '1 500g'],
  [-1234567.5, { separateBy: '.' }, '-1.234.567,5'],
  [1, { customTitles: ['low', 'high'] }, 'high'],
  [7, { customTitles: ['low', 'high'] }, ''],
])('%d with %o is written "%s"', (value, writing, expected) => {
  expect(writtenValue(value, writing)).toBe(expected);
});

const steps = { customTitles: ['low', 'medium', 'high'], allStepsText: 'any' };

// The range 0 to 2 counts as all steps because 2 is the last index of the three titles.
test.each([
  [45, 45, { unit: 'm' }, '0h 45m'],
  [45, 90, { unit: 'm' }, '0h 45m - 1h 30m'],
  [45, 90, { unit: 'm', isRightToLeft: true }, '1h 30m - 0h 45m'],
  [0, 2, steps, 'any'],
  [1, 1, steps, 'medium'],
  [0, 1, steps, 'low - medium'],
])('%d to %d with %o is "%s"', (low, high, selection, expected) => {
  expect(selectionText(low, high, selection)).toBe(expected);
});
