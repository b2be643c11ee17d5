import { expect, test } from 'vitest';
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';
import { changedFields } from '../../model/changedFields';
import { entryAsItem, itemAsEntry } from './entries';
import { quantityOfText } from './fields';
import { finishedItem } from './finishedItem';
import { distinctTags } from './tagList';

test.for([
  ['', 0],
  ['0', 1],
  ['abc', 1],
  ['12', 12],
  [' 7 eggs', 7],
  ['0,5', 0.5],
  ['1.250', 1.25],
  ['-3', 3],
] as const)('the quantity of "%s" is %d', ([text, quantity]) => {
  expect(quantityOfText(text)).toBe(quantity);
});

test('a name or a quantity that is emptied while typing is never stored', () => {
  const milk = { id: 4, name: 'Milk', quantity: 2, note: 'Top shelf' };
  const edited = { id: 9, name: '  ', quantity: 0, note: '', isDatePrefilled: true };
  expect(finishedItem(edited, milk)).toEqual({ ...milk, note: '' });
});

test('only what a person has changed counts as changed', () => {
  const milk: SmartInventoryItem = { id: 4, name: 'Milk', quantity: 2, note: 'Top shelf', tags: ['Open'] };
  expect(changedFields({ ...milk, tags: ['Open'], note: '', unit: 'l' }, milk)).toEqual({ note: '', unit: 'l' });
});

test('an edited entry stays in its list and cart, and no former value survives under a second name', () => {
  const entry = { id: 1, listId: 7, name: 'Eggs', qty: 6, category: 3, inCart: true };
  const changed = itemAsEntry({ ...entryAsItem(entry), quantity: 10, idMacrocategoryCategory: 5 }, entry);
  expect(changed).toEqual({ ...entry, qty: 10, quantity: 10, category: 5, categoryId: 5 });
});

test('a tag is there once, however it is spelled', () => {
  expect(distinctTags(['Open', 'Crème', 'open', 'creme'])).toEqual(['Open', 'Crème']);
});
