/*
 * Checks how long sample foods keep, in the catalogue and for a scanned product.
 */
import { expect, test } from 'vitest';
import { defaultPositions, foodCatalogue, productOf } from './foodSamples';

test.each([
  ['Minced beef', 1],
  ['Salmon', 1],
  ['Cod fillets', 1],
  ['Pumpkin soup', 2],
  ['Lasagne', 2],
])('%s is kept in the fridge no longer than the tips allow: %i', (food, days) => {
  expect(foodCatalogue.find(({ name }) => name === food)?.fridgeExpiryTime).toBeLessThanOrEqual(days);
});

// The results follow the order of defaultPositions: fridge, freezer, pantry. Eggs have 0 freezer
// days, hence no date there.
test('scanned eggs get a date in the fridge, and none in the freezer', () => {
  const dates = defaultPositions.map(({ id }) => !!productOf('2000000000053', id)?.expirationDate);
  expect(dates).toEqual([true, false, true]);
});
