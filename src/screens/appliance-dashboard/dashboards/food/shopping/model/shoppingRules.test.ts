import { describe, expect, test } from 'vitest';
import type { FoodCatalogueItem, FoodList, ShoppingListItem } from '@/services/model/records/foodRecords';
import { moved } from '../../inventory/model/prefill';
import { FREEZER, FRIDGE } from '../../model/places';
import { chooseFood, chooseName } from './foodForm';
import { asGroceries, movedGroceries, type CheckedItem, type Kitchen } from './groceries';
import { changeItems, NO_CHANGES, shownItems } from './quantityChanges';
import { newEntry, searchResults } from './searchFoods';

const today = new Date(2026, 2, 5);
const milk = { id: 1, name: 'Milk', defaultCategoryId: 7, fridgeExpiryTime: 'P7D', freezerExpiryTime: 'P3M' };
const peas = { ...milk, id: 2, name: 'Peas', fridgeExpiryTime: '4', freezerExpiryTime: 30, inventoryId: 12 };
const catalogue: FoodCatalogueItem[] = [{ ...milk, id: 3, name: 'Oat milk' }, milk, peas];
const foodLists: FoodList[] = [
  { id: 11, name: FRIDGE.name, type: 'fridge' },
  { id: 12, name: FREEZER.name, type: 'freezer' },
];
const kitchen: Kitchen = { places: [FRIDGE, FREEZER], foodLists, catalogue };

test('the search offers what begins with the text first, and the text itself unless it names a food', () => {
  const found = (text: string) => searchResults(catalogue, text).map((result) => newEntry(result, text).name);
  expect(found('mil')).toEqual(['Milk', 'Oat milk', 'mil']);
  expect(found(' milk ')).toEqual(['Milk', 'Oat milk']);
  expect(found('milk oat')).toEqual(['Oat milk', 'milk oat']);
});

test.each<[string, Partial<ShoppingListItem>, CheckedItem | undefined, string, string | undefined]>([
  ['its own date is none', { expirationDate: '2026/12/24' }, undefined, 'fridge', '2026/03/12'],
  ['a chosen date stays', {}, { expirationDate: '2026/03/05' }, 'fridge', '2026/03/05'],
  ['the date follows the chosen place', {}, { preservationType: 'freezer' }, 'freezer', '2026/06/03'],
  ['a place that is gone is replaced', { preservationType: 'cellar' }, undefined, 'fridge', '2026/03/12'],
  ['frozen food goes to the freezer', { name: 'Peas' }, undefined, 'freezer', '2026/04/04'],
  ['food is known in another language', { name: 'Erbsen', foodItemId: '2' }, undefined, 'freezer', '2026/04/04'],
  ['unknown food gets no date', { name: 'Tofu' }, undefined, 'fridge', undefined],
])('groceries: %s', (_, entry, checked, preservationType, expirationDate) => {
  const bought = { name: 'Milk', tags: ['fromShoppingList', 'Organic'], ...entry };
  const item = asGroceries(bought, kitchen, today, checked);
  expect(item).toMatchObject({ preservationType, expirationDate, tags: ['Organic'] });
});

describe('the food item editor', () => {
  const form = { preservationType: 'party', expirationDate: '2026/12/24' };

  test.each([
    ['Milk', true, [FRIDGE, FREEZER], 'fridge', '2026/03/12'],
    ['Peas', true, [FRIDGE, FREEZER], 'freezer', '2026/04/04'],
    ['Peas', true, [FRIDGE], 'fridge', '2026/03/09'],
    ['Milk', true, [FREEZER], 'freezer', '2026/06/03'],
    ['Tofu', true, [FRIDGE, FREEZER], 'party', '2026/12/24'],
    ['Peas', false, [FRIDGE, FREEZER], 'party', '2026/12/24'],
  ])('%s, adding %s, with the places %j: %s until %s', (name, isAdding, places, place, date) => {
    const chosen = { ...form, ...chooseName({ ...kitchen, places }, form, name, isAdding, today) };
    expect(chosen).toMatchObject({ name, preservationType: place, expirationDate: date });
  });

  test('a proposed date follows the place, and a set one stays', () => {
    const proposed = chooseName(kitchen, {}, 'Milk', true, today);
    expect(moved(proposed, 'freezer', catalogue, today)).toMatchObject({ expirationDate: '2026/06/03' });
    const set = { ...proposed, isDatePrefilled: false };
    expect(moved(set, 'freezer', catalogue, today)).toEqual({ preservationType: 'freezer' });
  });

  test.each([
    ['known food', 'Milk', '2026/09/30', '2026/03/12'],
    ['unknown food', 'Stew', '2026/09/30', '2026/03/06'],
    ['an earlier date stays', 'Milk', '2026/03/08', undefined],
    ['frozen for too long', 'Milk', '2026/01/31', '2026/03/12'],
  ])('a date of the freezer doesn’t hold outside it: %s', (_, name, expirationDate, proposed) => {
    const frozen = { name, expirationDate, preservationType: 'freezer' };
    expect(moved(frozen, 'fridge', catalogue, today).expirationDate).toBe(proposed);
    expect(movedGroceries({ ...frozen, id: 1, quantity: 1 }, frozen, 'fridge', kitchen, today)).toEqual({
      preservationType: 'fridge',
      ...(proposed && { expirationDate: proposed }),
    });
    expect(moved(frozen, 'freezer', catalogue, today)).toEqual({ preservationType: 'freezer' });
  });

  test('food that goes back to the freezer has its own date again, unless the person has set another', () => {
    const frozen = { name: 'Milk', expirationDate: '2026/09/30', preservationType: 'freezer' };
    const thawed = { ...frozen, ...moved(frozen, 'fridge', catalogue, today) };
    expect(moved(thawed, 'freezer', catalogue, today)).toMatchObject({ expirationDate: '2026/09/30' });
    const dated = { ...thawed, expirationDate: '2026/03/07', isDatePrefilled: false };
    expect(moved(dated, 'freezer', catalogue, today)).toEqual({ preservationType: 'freezer' });
  });

  test('thawed food without a date gets one, and bought food follows its place by itself', () => {
    const frozen = { id: 1, name: 'Milk', quantity: 1, preservationType: 'freezer' };
    expect(moved(frozen, 'fridge', catalogue, today)).toMatchObject({ expirationDate: '2026/03/12' });
    expect(movedGroceries(frozen, {}, 'fridge', kitchen, today)).toEqual({ preservationType: 'fridge' });
  });

  test('food from the list of known foods goes where it belongs, until the person chooses a place', () => {
    const blank = { preservationType: 'fridge', isPlacePrefilled: true };
    const frozen = chooseFood(kitchen, blank, peas, 'fridge', today);
    expect(frozen).toMatchObject({ preservationType: 'freezer', expirationDate: '2026/04/04' });
    const changed = chooseFood(kitchen, { ...blank, ...frozen }, milk, 'fridge', today);
    expect(changed).toMatchObject({ preservationType: 'fridge', expirationDate: '2026/03/12' });
    const chosen = { preservationType: 'fridge', isPlacePrefilled: false };
    expect(chooseFood(kitchen, chosen, peas, 'freezer', today)).toMatchObject({ preservationType: 'fridge' });
  });
});

test('in the quantities editor only a deletion hides an item, and any change after the last tick clears "all"', () => {
  const items = [1, 2, 3].map((id) => ({ id, name: 'Eggs', quantity: 6 }));
  const none = changeItems(items, changeItems(items, NO_CHANGES, [1], 'delete'), [2], { newQty: 0 });
  const all = changeItems(items, changeItems(items, none, [2], { checked: true }), [3], { checked: true });
  expect(shownItems(items, all)).toMatchObject([{ quantity: 0 }, { quantity: 6 }]);
  expect(all.isAllSelected).toBe(true);
  expect(changeItems(items, all, [3], { newQty: 5 }).isAllSelected).toBe(false);
});
