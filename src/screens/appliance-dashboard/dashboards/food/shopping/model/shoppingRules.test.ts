import { describe, expect, test } from 'vitest';
import type { FoodCatalogueItem, ShoppingListItem } from '@/services/model/records/foodRecords';
import { FREEZER, FRIDGE } from '../../model/places';
import { asEntry, asFoodItem, chooseList, chooseName, type Refrigerator } from './foodForm';
import { asGroceries } from './groceries';
import { changeItems, NO_CHANGES, shownItems } from './quantityChanges';
import { newEntry, searchResults } from './searchFoods';

const today = new Date(2026, 2, 5);
const milk = { id: 1, name: 'Milk', defaultCategoryId: 7, fridgeExpiryTime: 7, freezerExpiryTime: 90 };
const peas = { ...milk, id: 2, name: 'Peas', fridgeExpiryTime: 4, freezerExpiryTime: 30, inventoryId: 'freezer' };
const catalogue: FoodCatalogueItem[] = [{ ...milk, id: 3, name: 'Oat milk' }, milk, peas];

test('the search offers what begins with the text first, and the text itself unless it names a food', () => {
  const found = (text: string) => searchResults(catalogue, text).map((result) => newEntry(result, text).name);
  expect(found('mil')).toEqual(['Milk', 'Oat milk', 'mil']);
  expect(found(' milk ')).toEqual(['Milk', 'Oat milk']);
});

test.each<[string, Partial<ShoppingListItem>, string, string | undefined]>([
  ['the moment of writing it down is no date', { expirationDate: today.toISOString() }, 'fridge', '2026/03/12'],
  ['nor is that of the last packet', { expirationDate: '2026/03/04' }, 'fridge', '2026/03/12'],
  ['a chosen date stays', { expirationDate: '2026/03/05' }, 'fridge', '2026/03/05'],
  ['the date follows the chosen place', { preservationType: 'freezer' }, 'freezer', '2026/06/03'],
  ['a place that is gone is replaced', { preservationType: 'cellar' }, 'fridge', '2026/03/12'],
  ['frozen food goes to the freezer', { name: 'Peas' }, 'freezer', '2026/04/04'],
  ['unknown food gets no date', { name: 'Tofu' }, 'fridge', undefined],
])('groceries: %s', (_, entry, preservationType, expirationDate) => {
  const kitchen = { places: [FRIDGE, FREEZER], catalogue, today };
  const item = asGroceries({ name: 'Milk', tags: ['fromShoppingList', 'Organic'], ...entry }, kitchen);
  expect(item).toMatchObject({ preservationType, expirationDate, tags: ['Organic'] });
});

describe('the food item editor', () => {
  const fridge: Refrigerator = {
    foodItemsRefrigerator: catalogue,
    foodListsRefrigerator: [
      { ...FRIDGE, type: 'fridge' },
      { ...FREEZER, type: 'freezer' },
    ],
  };
  const form = { preservationType: 'party', expirationDate: '2026/12/24' };

  test.each([
    ['Milk', true, undefined, 'fridge', '2026/03/12'],
    ['Peas', true, undefined, 'freezer', '2026/04/04'],
    ['Peas', true, 0, 'fridge', '2026/03/09'],
    ['Milk', true, -1, 'freezer', '2026/06/03'],
    ['Tofu', true, undefined, 'party', '2026/12/24'],
    ['Peas', false, undefined, 'party', '2026/12/24'],
  ])('%s, adding %s, in a cabinet at %s: %s until %s', (name, isAdding, convertibleDegrees, list, date) => {
    const chosen = { ...form, ...chooseName({ ...fridge, convertibleDegrees }, form, name, isAdding, today) };
    expect(chosen).toMatchObject({ name, preservationType: list, expirationDate: date });
  });

  test('a proposed date follows the list, and the request names list and food', () => {
    const proposed = chooseName(fridge, {}, 'Milk', true, today);
    const frozen = { ...proposed, ...chooseList(fridge, proposed, 'freezer', today) };
    expect(asFoodItem(fridge, frozen)).toMatchObject({
      expiryDate: '2026-06-03',
      foodItemId: 1,
      listType: FREEZER.name,
    });
    expect(
      chooseList(fridge, { ...proposed, isDatePrefilled: false }, 'freezer', today).expirationDate,
    ).toBeUndefined();
  });

  test('the tags of the app survive, and a removed one of the person goes', () => {
    const edited = { name: 'Tofu', tags: ['Open', 'setAsNotBought'] };
    const entry = asEntry(fridge, { name: 'Tofu', tags: ['Organic'] }, edited);
    expect(entry).toMatchObject({ tags: ['setAsNotBought', 'Organic'], foodItemId: null });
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
