import { expect, test } from 'vitest';
import { matchesSearch } from './search';

test.each([
  ['Crème fraîche', 'fraiche CREME', true],
  ['Ober-/Unter\u00adhitze', 'unterhitze', true],
  ['Cotton', 'cotton eco', false],
])('%s is found by "%s": %s', (text, search, isFound) => {
  expect(matchesSearch(text, search)).toBe(isFound);
});
