/*
 * Checks that a search ignores case, accents, soft hyphens and the kind of apostrophe, but fails
 * as soon as one of its words is missing.
 */
import { expect, test } from 'vitest';
import { matchesSearch } from './search';

test.each([
  ['Crème fraîche', 'fraiche CREME', true],
  ['Ober-/Unter\u00adhitze', 'unterhitze', true],
  ['Œufs', 'oeuf', true],
  ['Masło', 'maslo', true],
  ['Weißwein', 'WEISSWEIN', true],
  ['Huile d’olive', "d'olive", true],
  ["Nero d'Avola", 'd’avola', true],
  ['Cotton', 'cotton eco', false],
])('%s is found by "%s": %s', (text, search, isFound) => {
  expect(matchesSearch(text, search)).toBe(isFound);
});
