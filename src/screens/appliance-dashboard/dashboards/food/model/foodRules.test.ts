/*
 * Checks the rules for food that are easy to break at their edges: days until expiry, proposed
 * dates, the type of a convertible zone, the titles, and the filtering, sorting and naming of the
 * list. Most cases are rows of a table that call the functions directly, without a store or a
 * screen. The expiry tests share one fixed "today", so their results don't depend on the day they
 * run.
 */
import { describe, expect, test } from 'vitest';
import { plain } from '@/app/core/search';
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';
import { prefill } from '../inventory/model/prefill';
import { arrangeItems, searchItems, type ListedItem } from './arrangeItems';
import { expirationInfos, formatDate, isToBeUsedUp } from './expiry';
import { getOrders, NO_FILTERS, type InventoryFilters } from './filters';
import { getTitleUprightCurrentZone } from './inventoryTitles';
import { placeOf, placesWith } from './places';
import { getSwitchZoneInventoryType } from './refrigeratorInventoryUtils';
import { getCategoryNames } from '../state/inventoryView';

describe('expiry', () => {
  // The clocks of Europe change in the following night.
  const afternoon = new Date(2026, 2, 28, 15);
  // Today and tomorrow both have a difference of 1, because expired food counts one day more: on
  // 03/28 it's 0 + 1, on 03/29 plain 1. Only the flags tell them apart. The rows with a time show
  // that just the calendar day is read.
  test.each([
    ['2026/04/07', 10, []],
    ['2026-04-06T00:00:00.000Z', 9, ['expiresIn10Days']],
    ['2026-04-06 00:00:00', 9, ['expiresIn10Days']],
    ['2026/03/31', 3, ['expiresIn10Days']],
    ['2026/03/30', 2, ['expiresIn3Days', 'expiresIn10Days']],
    ['2026/03/29', 1, ['expiresIn3Days', 'expiresIn10Days']],
    ['2026/03/28', 1, ['isDateExpired']],
    ['2026/03/27', 0, ['isDateExpired']],
    ['2026/03/26', -1, ['isDateExpired']],
  ])('%s is %i away: %j', (date, difference, flags) => {
    const infos = expirationInfos({ date }, afternoon);
    expect(infos.difference).toBe(difference);
    const all = ['isDateExpired', 'expiresIn3Days', 'expiresIn10Days'] as const;
    // Compares the whole list of raised flags, so a flag that is wrongly set fails as well as a
    // missing one.
    expect(all.filter((flag) => infos[flag])).toEqual(flags);
  });

  // `Date` would roll 2026/02/30 over to 2 March; the month then no longer matches and the date is
  // rejected. Not a number of days is never `<= 0`, so food without a date isn't expired.
  test.each([undefined, 'soon', '2026/02/30', '2026/13/01'])('%s is no date', (date) => {
    const nothing = { isValidDate: false, formattedExpirationDate: '', difference: 0, isDateExpired: false };
    expect(expirationInfos({ date }, afternoon)).toMatchObject(nothing);
  });

  // The limit lies between two and three days: 03/30 is 2 away, 03/31 is 3. The wine is a day past
  // its date and still doesn't count.
  test.each([
    ['FISH', '2026/03/30', true],
    ['FISH', '2026/03/31', false],
    ['WINE', '2026/03/27', false],
  ])('%s of %s is to be used up: %s', (name, expirationDate, expected) => {
    const listed = { item: { id: '1', name, quantity: 1, expirationDate }, category: `REF.FOOD_CATEGORY.${name}` };
    expect(isToBeUsedUp(listed, afternoon)).toBe(expected);
  });

  test('is written as the language does, or by a pattern', () => {
    expect([formatDate('2026/03/05'), formatDate('2026/03/05', 'DD/MM/YY')]).toEqual(['05/03/2026', '05/03/26']);
  });

  // Counted from 28 March, 2 days in the fridge give 03/30 and 30 in the freezer give 04/27. The
  // second row's date is only a proposal, so it's replaced; the third row's has no such mark and
  // stays.
  test.each([
    [{}, '2026/03/30'],
    [{ preservationType: 'freezer', expirationDate: '2026/03/30', isDatePrefilled: true }, '2026/04/27'],
    [{ expirationDate: '2026/05/01' }, undefined],
  ])('a known food proposes a date for %j, unless the person has chosen one', (item, expirationDate) => {
    const food = { id: 1, name: 'Salmon', defaultCategoryId: 3, fridgeExpiryTime: 2, freezerExpiryTime: 30 };
    // The default puts the key there even if `prefill` returns none, since `toMatchObject` fails
    // on a missing key although undefined is expected.
    expect({ expirationDate: undefined, ...prefill(food, item, afternoon) }).toMatchObject({ expirationDate });
  });
});

const reported = (parNewVal: string) => ({ parNewVal, lastUpdate: '' });

// The temperature asked for goes before the one set: -1 gives a freezer although 2 is set. Without
// a maximum 5 is still a fridge and 6 isn't, while a maximum of 8 makes 7 a fridge. With neither
// temperature it's a freezer.
test.each([
  [0, '-18', undefined, 'FRIDGE'],
  [5, '-18', undefined, 'FRIDGE'],
  [6, '2', undefined, 'FREEZER'],
  [-1, '2', undefined, 'FREEZER'],
  [7, '-18', '8', 'FRIDGE'],
  [undefined, '2', '', 'FRIDGE'],
  [undefined, '', '8', 'FREEZER'],
])('a switch zone asked for %s, set to "%s" and going up to %s holds %s food', (asked, set, maximumValue, type) => {
  const commands = { settings: { setParameters: { parameters: { tempSelZ4: { maximumValue } } } } };
  expect(getSwitchZoneInventoryType(commands, { tempSelZ4: reported(set) }, asked)).toBe(type);
});

// 0 degrees still counts as a fridge and takes the brand's title.
test('an upright without a temperature is a freezer', () => {
  expect([0, -1, undefined].map((degrees) => getTitleUprightCurrentZone(degrees, 'quantelo'))).toEqual([
    'REF.INVENTORY.TITLE_MORDAN',
    'REF.INVENTORY.FREEZER',
    'REF.INVENTORY.FREEZER',
  ]);
});

describe('the list', () => {
  // The place is looked up among the built-in ones only, so salt's unknown place becomes `other`,
  // which the filter on positions relies on.
  const listed = (name: string, category: string, more: Partial<SmartInventoryItem>): ListedItem => ({
    item: { id: name, name, quantity: 1, ...more },
    place: placeOf(more, placesWith([])),
    category,
    name,
    categoryName: category,
    plainName: plain(name),
  });
  const items = [
    listed('Peas', 'greens', { preservationType: 'freezer', expirationDate: '2027/01/02', tags: ['Open'] }),
    listed('salt', 'dry', { preservationType: 'a place of old' }),
    listed('Éclair', 'sweets', { preservationType: 'fridge', expirationDate: '2026/12/30' }),
    listed('Kale', 'greens', { preservationType: 'fridge', expirationDate: '2026/12/31', tags: ['Open'] }),
  ];
  // These options have no `id`, so their name is the key that is compared with the place or
  // category.
  const on = (...names: string[]) => names.map((name) => ({ name, selected: true }));

  // Salt has no date and comes last in both directions. By category the direction is ignored, and
  // Kale precedes Peas because the name decides within a category. The last search finds Éclair
  // despite the space, the capitals and the missing accent.
  test.each<[Partial<InventoryFilters>, string, string]>([
    [{ orders: getOrders('unknown') }, '', 'Peas salt Éclair Kale'],
    [{ orders: getOrders('name', 'asc') }, '', 'Éclair Kale Peas salt'],
    [{ orders: getOrders('name') }, '', 'salt Peas Kale Éclair'],
    [{ orders: getOrders('expirationDate', 'asc') }, '', 'Éclair Kale Peas salt'],
    [{ orders: getOrders('expirationDate') }, '', 'Peas Kale Éclair salt'],
    [{ orders: getOrders('category', 'desc') }, '', 'salt Kale Peas Éclair'],
    [{ positions: on('freezer', 'other') }, '', 'Peas salt'],
    [{ positions: on('fridge'), tags: on('Open') }, '', 'Kale'],
    [{ categories: on('sweets', 'dry') }, ' ECL', 'Éclair'],
  ])('is narrowed and ordered (%#)', (filters, search, shown) => {
    // A row replaces only the groups it names; the others keep the defaults of `NO_FILTERS`.
    const names = searchItems(arrangeItems(items, { ...NO_FILTERS, ...filters }), search).map(({ item }) => item.name);
    expect(names.join(' ')).toBe(shown);
  });
});

test('a category that only the refrigerator knows has its name too', () => {
  const [own, chosen] = [
    { id: 1, name: 'Dairy' },
    { id: '8', name: 'Spices' },
  ];
  // `resultFunc` is the selector's last function, called here with plain lists instead of a state.
  // Both lists contain id 1, and the first one's name wins: Dairy, not Milk. The keys are strings
  // even where the id is a number.
  const names = getCategoryNames.resultFunc([own] as never, [{ ...own, name: 'Milk' }, chosen] as never);
  expect([...names]).toEqual([
    ['1', 'Dairy'],
    ['8', 'Spices'],
  ]);
});
