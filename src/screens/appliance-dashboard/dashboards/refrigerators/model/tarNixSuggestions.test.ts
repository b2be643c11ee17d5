/*
 * Checks which row of a small table is suggested for the chosen food categories, and that category
 * ids match whether they are numbers or texts.
 */
import { expect, test } from 'vitest';
import type { SuggestionEntry } from '@/services/model/records/foodRecords';
import { getSelectedCategoriesTarNix } from '../zones/state/tarNixCategories';
import { getSuggestedProgram } from './tarNixSuggestions';

/**
 * The first two rows differ only in their suggestion: the one with a digit is found for the pro
 * variant, the other for the normal one.
 */
const table: SuggestionEntry[] = [
  { category1: 1, category2: 2, suggestion: 'about -3 °C', series: ['a'] },
  { category1: 1, category2: 2, suggestion: 'REF.VISUAL_TAR_NIX.FRUITS_AND_VEG', series: ['a'] },
  { category1: '3', category2: null, suggestion: 'REF.VISUAL_TAR_NIX.CHEESES', series: ['a'] },
  { category1: 4, category2: null, suggestion: 'REF.VISUAL_TAR_NIX.QUICK_COOL', series: 'b' },
];

// Category 4 has a row for 'b' only. Series 'a' has rows of its own, so that row is ignored; 'c'
// has none, so the whole table is searched.
test.each([
  ['a pair in either order', [2, 1], 'a', false, true, 'FRUIT_AND_VEG'],
  ['cheese without the mode for it', [3], 'a', false, true, 'QUICK_COOL'],
  ['half of a pair', [1], 'a', false, false, 'ZERO_FRESH'],
  ['a row of another series, where its own has rows', [4], 'a', false, false, 'ZERO_FRESH'],
  ['a row of another series, where its own has none', [4], 'c', false, true, 'QUICK_COOL'],
  ['degrees below zero', [1, 2], 'a', true, true, '-3'],
  ['no degrees', [3], 'a', true, false, undefined],
])('%s', (_, ids, series, isPro, isRecommended, targetMode) => {
  const chosen = ids.map((id) => ({ id }));
  expect(getSuggestedProgram(table, chosen, series, false, isPro)).toMatchObject({ isRecommended, targetMode });
});

test('the chosen categories are found, whether they are named by text or by number', () => {
  const [fish, meat] = [
    { id: 1, name: 'Fish' },
    { id: '2', name: 'Meat' },
  ];
  // `resultFunc` calls the selector's last function directly, so no state is needed. The undefined
  // id adds nothing to the result.
  expect(getSelectedCategoriesTarNix.resultFunc(['1', 2, undefined], [fish, meat])).toEqual([fish, meat]);
});
