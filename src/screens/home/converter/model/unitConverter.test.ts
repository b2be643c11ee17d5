/*
 * Checks conversions with and without an ingredient, and which target units are offered.
 */
import { expect, test } from 'vitest';
import { ingredientsMock } from './ingredients';
import { getListUnits } from './kitchenUnits';
import { convertQuantity } from './unitConverter';

const ingredient = (name: string) => ingredientsMock.find((each) => each.name.endsWith(`.${name}`));

test.each([
  [2, 'cup', 'g', '', 300],
  [300, 'g', 'cup', '', 2],
  [3, 'cup', '1/2 cup', '', 6],
  [3, 'tsp', 'Tbs', '', 1],
  [1, '1/2 cup', 'g', 'FLOUR', 62.5],
  [247, 'g', 'ml', 'MILK', 240],
  [1, 'cup', 'g', 'SALT', 288],
])('%d %s in %s of "%s"', (value, source, target, name, result) => {
  // Salt has no cup weight, so its tablespoon is scaled up: 18 g * 240 / 15 = 288 g.
  expect(convertQuantity(source, target, value, ingredient(name))).toBeCloseTo(result);
});

test('grams have no volume without an ingredient', () => {
  // The factor table links g and ml in neither direction.
  expect(convertQuantity('g', 'ml', 100)).toBeNaN();
});

test('only the first measure that an ingredient lacks is withheld', () => {
  // Gives the target abbreviations. The first case lacks both cup and tablespoon, yet loses only
  // "cup".
  const targets = (measures: object) => getListUnits({ key: 1, name: '', ...measures })[1].map(({ abbr }) => abbr);
  expect(targets({ tsp: '5 g' })).toEqual(['g', 'ml', 'tsp', 'Tbs', '1/2 cup']);
  expect(targets({ cup: '185 g', tbs: '12 g' })).toEqual(['g', 'ml', 'Tbs', 'cup']);
});
