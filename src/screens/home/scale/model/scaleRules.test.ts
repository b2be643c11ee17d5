/*
 * Pins down how masses are converted and written per unit, and at which share of the capacity the
 * load status changes.
 */
import { expect, test } from 'vitest';
import { getCurrentLoadPercentage, loadStatusOf } from './load';
import { getGramsFrom, massText } from './mass';

test('masses', () => {
  expect(['kg', 'lb', 'oz'].map((unit) => massText(7000, unit))).toEqual([
    '7,00\u00A0kg',
    '15,43\u00A0lb',
    '246,91\u00A0oz',
  ]);
  expect(['lb', 'w'].map((unit) => getGramsFrom({ value: 2.5, unit }))).toEqual([1134, Number.NaN]);
});

// FULL begins between 7.5 of 8 (93.75 %) and 7.7 of 8 (96.25 %), and exactly 8 of 8 is still FULL.
// A capacity of 0 gives REGULAR.
test.each([
  [7.5, 8, 'REGULAR'],
  [7.7, 8, 'FULL'],
  [8, 8, 'FULL'],
  [8.001, 8, 'OVERLOAD'],
  [3, 0, 'REGULAR'],
])('%d of %d is %s', (load, capacity, status) => {
  expect(loadStatusOf(getCurrentLoadPercentage(load, capacity))).toBe(status);
});
