/*
 * Checks the rules between form input and stored values: parsing quantities, fallbacks for emptied
 * fields, finding changes, and converting shopping list entries for a request. The tests pass
 * literal objects to plain functions, so they share no state and need no order.
 */
import { expect, test } from 'vitest';
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';
import { changedFields } from '../../model/changedFields';
import { asEntryChanges, asSentEntry } from './entries';
import { quantityOfText } from './fields';
import { finishedItem } from './finishedItem';
import { distinctTags } from './tagList';

// "0" and "abc" parse to 0 and NaN, and both become 1; only the empty text gives 0. "1.250" is
// 1.25, as a point is never a thousands separator.
test.for([
  ['', 0],
  ['0', 1],
  ['abc', 1],
  ['12', 12],
  [' 7 eggs', 7],
  ['0,5', 0.5],
  ['1.250', 1.25],
  ['1 500', 1500],
  ['-3', 3],
] as const)('the quantity of "%s" is %d', ([text, quantity]) => {
  expect(quantityOfText(text)).toBe(quantity);
});

test('a name or a quantity that is emptied while typing is never stored', () => {
  const milk = { id: 4, name: 'Milk', quantity: 2, note: 'Top shelf' };
  // The id 9 must give way to 4. The place is unchanged, so the date's flag becomes undefined,
  // which `toEqual` ignores.
  const edited = { id: 9, name: '  ', quantity: 0, note: '', isDatePrefilled: true };
  expect(finishedItem(edited, milk)).toEqual({ ...milk, note: '' });
});

test('only what a person has changed counts as changed', () => {
  const milk: SmartInventoryItem = { id: 4, name: 'Milk', quantity: 2, note: 'Top shelf', tags: ['Open'] };
  expect(changedFields({ ...milk, tags: ['Open'], note: '', unit: 'l' }, milk)).toEqual({ note: '', unit: 'l' });
});

test('an edited entry stays in its list and cart, and no former value survives under a second name', () => {
  const entry = { id: 1, listId: 7, name: 'Eggs', qty: 6, category: 3, inCart: true, listType: 'FRIDGE' };
  // The entry has its old values as `category` 3 and `qty` 6, while the changes use `categoryId`
  // and `quantity`. The new ones must win under every name.
  const changes = asEntryChanges({ quantity: 10, idMacrocategoryCategory: 5, preservationType: 'freezer' }, entry, []);
  const both = { qty: 10, quantity: 10, category: 5, categoryId: 5, foodCategoryId: 5 };
  const place = { preservationType: 'freezer', listType: 'FREEZER' };
  const foodLists = [{ id: 2, type: 'freezer' as const, name: 'FREEZER' }];
  expect(asSentEntry({ ...entry, ...changes }, foodLists)).toEqual({ ...entry, ...both, ...place });
});

test('a change that is taken back is sent, as the first one may be under way', () => {
  const entry = { id: 1, name: 'Eggs', quantity: 1, notes: 'Big', foodItemId: 8 };
  // The name equals the entry's, so `foodItemId` 8 is kept without a search in the empty
  // catalogue.
  const changes = asEntryChanges({ name: 'Eggs', quantity: 1, note: 'Big' }, entry, []);
  expect(changes).toEqual({ name: 'Eggs', quantity: 1, notes: 'Big', foodItemId: 8 });
});

test('the tags of the app survive, and a removed one of the person goes', () => {
  const entry = { name: 'Tofu', tags: ['Open', 'setAsNotBought'] };
  expect(asEntryChanges({ tags: ['Organic'] }, entry, [])).toEqual({ tags: ['setAsNotBought', 'Organic'] });
});

test('a tag is there once, however it is spelled', () => {
  expect(distinctTags(['Open', 'Crème', 'open', 'creme'])).toEqual(['Open', 'Crème']);
});
