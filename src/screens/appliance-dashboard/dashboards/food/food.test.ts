/*
 * Drives the food lists, the inventory and the shopping lists through one store against the cloud
 * that `withCloud` supplies, and checks what the selectors then give. An action goes in through
 * `send`, which waits for nothing, or through `change`, whose promise gives the outcome; what
 * arrives later is polled for with `until`. Faults, replaced bodies and held back answers are set
 * up before the action they are meant for. Many tests use an invented address of their own, as
 * inventories and shopping lists are kept by address. Custom places are not, so tests that make
 * one delete it again.
 */
import type { Action, PayloadAction } from '@reduxjs/toolkit';
import { firstValueFrom, from, lastValueFrom } from 'rxjs';
import { expect, onTestFinished, test, vi } from 'vitest';
import { endFaults } from '../../../../../cloud/test/controlOf';
import { holdBack } from '../../../../../cloud/test/holdBack';
import { withCloud } from '../../../../../cloud/test/withCloud';
import { sendChange } from '@/app/frame/sendChange';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { useFoodLocator } from './locator/useFoodLocator';
import { choicesOf, NO_FILTERS } from './model/filters';
import { foodListsSlice } from './state/foodListsSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { shoppingListsSlice } from './state/shoppingListsSlice';
import { refrigeratorKey } from './shopping/model/listKinds';
import { withChecked } from './scan/model/scannedItems';
import { getPlacesAsLists, getSmartInventoryOrderAndFilters, getUsualPosition } from './state/inventoryView';
import { smartInventorySlice } from './state/smartInventorySlice';
import { refrigeratorSlice } from '../refrigerators/state/refrigeratorSlice';
import { garmentsSlice } from '@/screens/appliance-dashboard/dashboards/laundry-features/state/garmentsSlice';
import { LabelInventoryMicroservice } from '@/services/clients/LabelInventoryMicroservice';
import { foodCategoryId } from '@/services/model/records/foodCategories';
import type { ScannedProduct, SmartInventoryItem } from '@/services/model/records/foodRecords';

const world = withCloud();
/**
 * Reads the store anew at each call. A state kept in a constant would never change, and polling it
 * would be useless.
 */
const state = () => world.store.getState();
const { actions: lists } = foodListsSlice;
const { actions: inventory, selectors } = smartInventorySlice;
const { actions: shopping } = shoppingListsSlice;
const service = LabelInventoryMicroservice;

/**
 * Await this before sending the action, or the request may reach the cloud before the fault is
 * set.
 */
const failNext = (path: string) => world.control('faults', { path, status: 500 });
const itemsOf = (macAddress: string) => selectors.getSmartInventoryItems(state(), macAddress);
const stored = (macAddress: string) => itemsOf(macAddress).map(({ name }) => name);
const entriesOf = (list: string | number) => shoppingListsSlice.selectors.getCurrentShoppingListRef(state(), list);
const listsOf = (macAddress: string) => shoppingListsSlice.selectors.getShoppingLists(state(), macAddress);
/**
 * Dispatches in the order given and returns before any request is answered. A check right after it
 * therefore sees what the reducers did at once, not what the cloud said.
 */
const send = (...actions: Action[]) => actions.forEach((action) => world.store.dispatch(action));
/**
 * Repeats the check until it no longer throws, by default for one second. A check that already
 * holds passes at the first try, so it proves nothing about what comes later.
 */
const until = vi.waitFor;
const item = (name: string): SmartInventoryItem => ({
  id: name,
  name,
  quantity: 1,
  expirationDate: '2026-03-05T10:00',
});

const macOf = (type: string) => world.applianceOf(type).macAddress;
/**
 * Gives the outcome of the change: in the tests below true after a success, false for an item that
 * is gone, and null when the answer was cut off.
 */
const change = (action: Action) => world.store.dispatch(sendChange(action));

/** Requests to this path reach the cloud, but the app gets this body as the response. */
function answerWith(path: string, body: string) {
  // Taken before the spy is set, as the replacement would otherwise call itself without end.
  const { fetch: real } = globalThis;
  const spy = vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    // The real request is made first, so a change does happen in the cloud and only its answer is
    // lost to the app. Each match gets a new Response, since a body can be read just once, and its
    // status is 200 by default.
    const answer = await real(address, options);
    return answer.url.includes(path) ? new Response(body) : answer;
  });
  onTestFinished(() => spy.mockRestore());
}

test('lists that are created at the same time all exist, and only for their appliance', async () => {
  const macAddress = macOf('REF');
  const { getFoodListRefrigerator } = foodListsSlice.selectors;
  // The cloud may hold lists of other types as well. Only these two can come from the creations
  // below, so the rest is left out of the comparison.
  const own = () =>
    getFoodListRefrigerator(state(), macAddress)
      .filter(({ type }) => type === 'custom' || type === 'wines')
      .map(({ name, type }) => [name, type]);
  const made = [
    ['Party', 'custom'],
    ['REF.FOOD_LIST.WINES', 'wines'],
    ['Cellar', 'custom'],
  ] as const;
  send(appliancesSlice.actions.setActiveApplianceId(macAddress), lists.retrieveInventoryFoodList({ macAddress }));
  await until(() => expect(getFoodListRefrigerator(state())).not.toEqual([]));
  const before = own();
  // All three creations are under way before the first is answered. None may cancel another or
  // overwrite its result, and the lists have to end up in the order in which they were sent.
  await Promise.all(made.map(([name]) => change(lists.createInventoryFoodList({ name }))));
  expect(own()).toEqual([...before, ...made]);
  expect(getFoodListRefrigerator(state(), macOf('FRE'))).toEqual([]);

  send(lists.retrieveInventoryFoodList({ macAddress: macOf('FRE') }));
  // Asking for the lists of another appliance empties the held ones at once, before the answer, so
  // that lists of the first are not shown for the second.
  expect(getFoodListRefrigerator(state())).toEqual([]);
  send(lists.retrieveInventoryFoodList({ macAddress }));
  await until(() => expect(own()).toEqual([...before, ...made]));

  // After a lost answer the lists are read again, a moment later.
  await world.control('faults', { path: `${macAddress}/food-list`, isChange: true, answer: 'cut' });
  await change(lists.createInventoryFoodList({ name: 'Late' }));
  const other = macOf('FRE');
  send(appliancesSlice.actions.setActiveApplianceId(other), lists.retrieveInventoryFoodList({ macAddress: other }));
  await until(() => expect(getFoodListRefrigerator(state())).not.toEqual([]));
  // Set only after the lists of `other` have arrived, so that the single call it counts is the
  // delayed one. That read has to be for the appliance open by then, not for the one on which
  // 'Late' was made. The limit of 3000 ms leaves room for the delay, which could outlast the
  // default second.
  const read = vi.spyOn(service, 'retrieveFoodListRefrigerator');
  await until(() => expect(read).toHaveBeenCalledExactlyOnceWith(other), 3000);
});

test('the food locator has no categories for a refrigerator of another series', async () => {
  const categoriesFor = (series: string) =>
    foodListsSlice.selectors.getFoodLocatorCategories(state(), { brand: 'kuv', series }).length;
  send(lists.retrieveFoodLocatorCategories({ brand: 'kuv', series: 'one' }));
  await until(() => expect(categoriesFor('one')).toBeGreaterThan(0));
  // Categories loaded for series 'one' must not be given for another series of the same brand.
  expect(categoriesFor('other')).toBe(0);
  send(lists.retrieveFoodLocatorCategories({ brand: 'kuv', series: 'other' }));
  // Checked before an answer can arrive: while 'other' is loading, the categories of 'one' must
  // not appear in their place.
  expect(categoriesFor('other')).toBe(0);
  await until(() => expect(categoriesFor('other')).toBeGreaterThan(0));
});

test('an answer of which nothing can be shown is no place for food', () => {
  const foodCategory = 'REF.FOOD_CATEGORY.EGGS';
  // Puts the entry in the store under the category, runs the hook once and counts the entry as a
  // place if a position comes out. A bare zone or a drawer number gives none; a zone with a
  // description does.
  const isPlace = (entry: object) => {
    send(refrigeratorSlice.actions.setFoodLocator({ foodCategory, ...entry }));
    return valueOnce(world.store, () => useFoodLocator(foodCategory)).position !== undefined;
  };
  expect([{ zone: 'SHELF_7' }, { drawer: 3 }, { zone: 'SHELF_7', description: 'Cold' }].map(isPlace)).toEqual([
    false,
    false,
    true,
  ]);
});

test('the best place for food is known by the category that was asked for', async () => {
  const foodCategory = 'REF.FOOD_CATEGORY.EGGS';
  send(lists.retrieveFoodLocatorRefrigerator({ foodCategory }));
  const tip = () => refrigeratorSlice.selectors.foodLocatorTip(state());
  await until(() => expect(tip()).toMatchObject({ foodCategory, zone: 'DOOR' }));
});

/**
 * Inserts the items through the app and waits until the inventory holds exactly that many, so it
 * needs an inventory that is empty before. It returns the items as the store has them, newest
 * first: 'Peas', 'Rice' comes back as Rice, Peas. Take ids from this result rather than from what
 * was passed in.
 */
async function fill(macAddress: string, ...items: SmartInventoryItem[]) {
  send(inventory.multipleInsertSmartInventoryItems({ macAddress, items }));
  await until(() => expect(itemsOf(macAddress)).toHaveLength(items.length));
  return itemsOf(macAddress);
}

test('items moved to a shopping list are removed from the inventory, and stay there after an error', async () => {
  const macAddress = 'moving';
  const items = await fill(macAddress, ...['Rice', 'Tea', 'Salt'].map(item));
  // The date went in as '2026-03-05T10:00'; the store has it without the time and with slashes.
  expect(items[0]!.expirationDate).toBe('2026/03/05');

  await failNext('moving/list/item/');
  // The error stays in the store until it is reset. Without this, a true left by an earlier test
  // would satisfy the check below.
  send(inventory.setGenericErrorInventory(false));
  const move = inventory.moveSmartInventoryItemsToShoppingList({ macAddress, shoppingList: 'week', items });
  const entries = () => entriesOf('week').map(({ name }) => name);
  send(move);
  // The items are Salt, Tea, Rice, as the newest comes first. The fault hits the first request, so
  // Salt stays in the inventory, while Tea and Rice are still moved, in that order. One failure
  // doesn't stop the rest.
  await until(() => expect(stored(macAddress)).toEqual(['Salt']));
  await until(() => expect(entries()).toEqual(['Tea', 'Rice']));
  expect(selectors.getGenericErrorInventory(state())).toBe(true);

  // As they were still chosen.
  send(move);
  // The same payload still names all three items, yet only Salt may be added: Tea and Rice are on
  // the list already and must not appear twice.
  await until(() => expect(entries()).toEqual(['Tea', 'Rice', 'Salt']));
});

test('after a lost answer nobody is told that nothing has changed', async () => {
  const macAddress = 'unsure';
  const items = await fill(macAddress, item('Tea'));
  for (const sent of [
    inventory.editSmartInventoryItems({ macAddress, items: [{ id: items[0]!.id, quantity: 2 }] }),
    inventory.moveSmartInventoryItemsToShoppingList({ macAddress, shoppingList: 'unsure', items }),
  ]) {
    // With a 502 the cloud may or may not have made the change, so the error has to be
    // 'unconfirmed' and not true. It is reset for each action, or the second round would pass on
    // the result of the first.
    await world.control('faults', { path: macAddress, isChange: true, status: 502 });
    send(inventory.setGenericErrorInventory(false), sent);
    await until(() => expect(selectors.getGenericErrorInventory(state())).toBe('unconfirmed'));
  }
  // A question about a barcode changes nothing.
  await world.control('faults', { path: 'smart-inventory/ean', isChange: true, status: 502 });
  // The fault matches this request as a change too, but a scan alters nothing in the cloud, so a
  // plain failure, true, is the right message here.
  send(inventory.sendSmartInventoryBarcode({ macAddress, eanRecognized: '77', inventoryId: 1 }));
  await until(() => expect(selectors.getGenericErrorInventory(state())).toBe(true));
});

test('a shopping list, which has no units, gets an amount as a note', async () => {
  const macAddress = 'weighing';
  const spinach = { ...item('Spinach'), quantity: 250, unit: 'g', note: 'young' };
  const items = await fill(macAddress, spinach, { ...item('Eggs'), quantity: 6, unit: 'pz' });
  send(inventory.moveSmartInventoryItemsToShoppingList({ macAddress, shoppingList: 'weights', items }));
  await until(() => expect(entriesOf('weights')).toHaveLength(2));
  // An amount in 'pz' stays a quantity, here 6. An amount of 250 g can't be one, so the quantity
  // becomes 1 and the amount goes into the notes, with a no-break space before the unit and the
  // item's own note 'young' after a comma.
  expect(entriesOf('weights').find(({ name }) => name === 'Eggs')).toMatchObject({ quantity: 6 });
  expect(entriesOf('weights').find(({ name }) => name === 'Spinach')).toMatchObject({
    quantity: 1,
    notes: '250\u00A0g, young',
  });
});

test('after a failed removal, moving an item again doesn’t add a second entry', async () => {
  const macAddress = 'twice';
  const items = await fill(macAddress, item('Honey'));
  const move = inventory.moveSmartInventoryItemsToShoppingList({ macAddress, shoppingList: 'month', items });
  // The move first adds the entry and then removes the item. Only the removal fails here, so Honey
  // is on the list and in the inventory at once, which is the state from which the second move
  // starts.
  await failNext('twice/items/remove');
  send(inventory.setGenericErrorInventory(false), move);
  await until(() => expect(selectors.getGenericErrorInventory(state())).toBe(true));
  expect(stored(macAddress)).toEqual(['Honey']);

  send(move);
  await until(() => expect(stored(macAddress)).toEqual([]));
  // Asks the service instead of the store, as a second entry would be in the cloud. The last value
  // is taken because the first may come from a cache. The expected array has one element, so a
  // duplicate would fail the check.
  const { retrieveSmartStorageDetailShoppingList: entries } = service;
  expect((await lastValueFrom(entries(move.payload))).data.payload.items).toMatchObject([{ name: 'Honey' }]);
});

test('a list is made, filled, ticked, renamed and deleted, under the paths of both inventories', async () => {
  const macAddress = 'bakery';
  send(
    shopping.retrieveShoppingListRef({ macAddress }),
    shopping.createSmartStorageShoppingList({ macAddress, name: 'Cake' }),
  );
  await until(() => expect(listsOf(macAddress)).toHaveLength(1));
  const data = listsOf(macAddress)[0]!;
  // Some of the actions call the list `shoppingList` and others `shoppingListId`. With both set,
  // one object serves for all of them.
  const list = { macAddress, shoppingList: data.id, shoppingListId: data.id };

  for (const name of ['Eggs', 'Flour'])
    send(shopping.addItemToSmartStorageShoppingList({ ...list, data: { name, qty: 2, category: 6 } }));
  await until(() => expect(entriesOf(data.id)).toHaveLength(2));
  // Entries stand in the order in which they were added, so index 1 is Flour. Eggs is left alone,
  // to show that the changes touch one entry only.
  const flour = { ...list, shoppingListItem: entriesOf(data.id)[1]!.id! };
  // Sent without waiting in between. The first two change the same entry, so both the quantity of
  // 5 and the tick have to survive, whichever answer comes first.
  send(
    shopping.updateSmartInventoryItem({ ...flour, data: { quantity: 5 } }),
    shopping.manageSmartStorageShoppingListCart({ ...flour, inCart: true }),
    shopping.editSmartStorageShoppingList({ macAddress, shoppingListId: data.id, name: 'Tart', completed: true }),
  );
  // What was sent as `qty` and `category` is read back as `quantity` and `categoryId`.
  await until(() => {
    expect(listsOf(macAddress)).toMatchObject([{ name: 'Tart', completed: true }]);
    expect(entriesOf(data.id)).toMatchObject([
      { quantity: 2, categoryId: 6, inCart: false },
      { quantity: 5, inCart: true },
    ]);
  });

  send(shopping.deleteSmartStorageShoppingList({ ...list, data }));
  await until(() => expect(listsOf(macAddress)).toEqual([]));
});

test('a list that was requested before a deletion doesn’t bring the food back', async () => {
  const macAddress = 'slowly';
  const [rice] = await fill(macAddress, ...['Peas', 'Rice'].map(item));
  const list = holdBack(`GET label-inventory/smart-inventory/${macAddress}/items?orderBy=recentlyAdded`);
  const seen = new Set<string>();
  send(inventory.retrieveSmartInventoryItems({ macAddress }));
  // From here on the cloud has answered with both Peas and Rice, but the app hasn't received it.
  // Deleting Rice before this point could let the list be read without it, and the test would show
  // nothing.
  await until(() => expect(list.answered).toHaveBeenCalled());
  await change(inventory.deleteSmartInventoryItem({ macAddress, itemId: rice!.id }));
  // Notes the names after each dispatch from now on, so that even a brief return of Rice is
  // caught: 'Rice,Peas' would then be in the set beside 'Peas'. `subscribe` returns the function
  // that ends the subscription, which runs when the test is over.
  onTestFinished(world.store.subscribe(() => void seen.add(stored(macAddress).join())));
  list.release();
  // A second answer means that the list was read again after the outdated one.
  await until(() => expect(list.answered.mock.calls.length).toBeGreaterThan(1));
  await until(() => expect([...seen]).toEqual(['Peas']));
});

test('of food that two phones edit at once, each one’s changes stay', async () => {
  const macAddress = 'shared';
  // Each request has to hold the whole item, as a service may replace it.
  const [editItems, editEntry] = [
    vi.spyOn(service, 'editSmartInventoryItems'),
    vi.spyOn(service, 'editFoodItemShoppingList'),
  ];
  const [eggs] = await fill(macAddress, item('Eggs'));
  // Plays the other phone: the call goes straight to the service, so the store still has a
  // quantity of 1 while the cloud has 10.
  await lastValueFrom(service.editSmartInventoryItems({ macAddress, items: [{ ...eggs!, quantity: 10 }] }));
  // Names only the fields that change. The rest of the item has to be filled in before the request
  // is made.
  const note = (id: SmartInventoryItem['id']) =>
    change(inventory.editSmartInventoryItems({ macAddress, items: [{ id, note: 'Big', idMacrocategoryCategory: 6 }] }));
  expect(await note(eggs!.id)).toBe(true);
  const edited = [{ ...eggs!, quantity: 10, note: 'Big', idMacrocategoryCategory: 6 }];
  // The quantity of 10 was never in this store, so the item must be read from the cloud before it
  // is written. Filling it in from the store would send 1 and undo the other phone's change.
  expect(editItems.mock.lastCall).toMatchObject([{ macAddress, quickEdit: false, items: edited }]);
  expect(itemsOf(macAddress)).toEqual(edited);

  await change(shopping.createSmartStorageShoppingList({ macAddress, name: 'Market' }));
  await until(() => expect(listsOf(macAddress)).toHaveLength(1));
  const list = { macAddress, shoppingList: listsOf(macAddress)[0]!.id };
  await change(shopping.addItemToSmartStorageShoppingList({ ...list, data: { name: 'Tea', qty: 1, category: 6 } }));
  await until(() => expect(entriesOf(list.shoppingList)).toHaveLength(1));
  const tea = entriesOf(list.shoppingList)[0]!;
  const entry = { ...list, shoppingListItem: tea.id! };
  // The same for an entry of a shopping list: the other phone sets 3, this one only the notes, and
  // both have to be in the request and in the store.
  await lastValueFrom(service.editFoodItemShoppingList({ ...entry, data: { ...tea, quantity: 3 } }));
  await change(shopping.updateSmartInventoryItem({ ...entry, data: { notes: 'Green' } }));
  const both = { name: 'Tea', quantity: 3, notes: 'Green', categoryId: 6 };
  // The service calls these otherwise when it answers.
  expect([editEntry.mock.lastCall![0].data, entriesOf(list.shoppingList)[0]]).toMatchObject([
    { ...both, qty: 3, note: 'Green', category: 6, foodCategoryId: 6 },
    both,
  ]);

  // What somebody else has removed is gone here too.
  await lastValueFrom(service.removeSmartInventoryItems({ macAddress, itemIds: [eggs!.id] }));
  // There is nothing left to edit, so the change fails rather than creating the item again.
  expect(await note(eggs!.id)).toBe(false);
  await until(() => expect(stored(macAddress)).toEqual([]));
});

test('changed food keeps a category that the service has named like a new item’s', async () => {
  const macAddress = 'named';
  const [eggs] = await fill(macAddress, item('Eggs'));
  const payload = [{ ...eggs!, category: 3 }];
  // Stands in for the read that an edit makes before it writes. The action below names no
  // category, so the 3 in the request can only come from this answer.
  vi.spyOn(service, 'retrieveSmartInventoryItemList').mockReturnValueOnce(from([{ status: 200, data: { payload } }]));
  const editItems = vi.spyOn(service, 'editSmartInventoryItems');
  await change(inventory.editSmartInventoryItems({ macAddress, items: [{ id: eggs!.id, note: 'Big' }] }));
  expect(editItems.mock.lastCall).toMatchObject([{ items: [{ note: 'Big', category: 3 }] }]);
});

test.each([
  ['fridge', ['fridge']],
  ['pantry', []],
])('a list that shows the fridge and one tag also shows what is added to the %s', async (preservationType, left) => {
  // The two rows need separate addresses, as `fill` expects an empty inventory.
  const macAddress = `filtered-${preservationType}`;
  const filters = {
    ...NO_FILTERS,
    positions: [{ id: 'fridge', name: 'fridge', selected: true }],
    tags: [{ name: 'Party', selected: true }],
  };
  // Set before the food is added, because it is the adding that has to adjust the filters.
  send(inventory.setSmartInventoryFilters({ macAddress, filters }));
  await fill(macAddress, { ...item('Rice'), preservationType });
  // Rice has no tag, so the choice of 'Party' would hide it and is dropped in both rows. The
  // choice of the fridge stays for food in the fridge and is dropped for food in the pantry.
  // Orders are left out, as only filters matter here.
  expect(choicesOf({ ...selectors.getSmartInventoryFilters(state(), macAddress), orders: [] })).toEqual(left);
});

test('a quantity of 0 takes food out', async () => {
  const macAddress = 'kitchen';
  const [peas] = await fill(macAddress, item('Peas'));
  // The item must disappear instead of staying with a quantity of 0.
  send(inventory.editSmartInventoryItems({ macAddress, quickEdit: true, items: [{ ...peas!, quantity: 0 }] }));
  await until(() => expect(stored(macAddress)).toEqual([]));
});

test('scanned products are kept after a failed save, and are removed one by one', async () => {
  const macAddress = 'scanning';
  const MILK = '2000000000015';
  const idMacrocategoryCategory = foodCategoryId('DAIRY_PRODUCT');
  const packet = { name: 'Milk', quantity: 1, preservationType: 'pantry', idMacrocategoryCategory };
  const scanned = () => selectors.getSmartInventoryScannedItems(state(), macAddress);
  // The places have to be known first: a scan only passes the id of a place, and the expected
  // 'pantry' belongs to that id.
  send(inventory.retrieveSmartInventoryAllPositions());
  await until(() => expect(selectors.getSmartInventoryPositions(state())).not.toEqual([]));
  const pantry = selectors.getSmartInventoryPositions(state()).find((place) => place.preservationType === 'pantry')!;
  // The same code twice must give two packets of 1, not one packet of 2. The unknown code is sent
  // last, so that its arrival in the store also tells that the Milk scans are done.
  for (const eanRecognized of [MILK, MILK, '123'])
    send(inventory.sendSmartInventoryBarcode({ macAddress, eanRecognized, inventoryId: pantry.id }));
  await until(() => expect(selectors.getUnknownBarcode(state())).toBe('123'));
  expect(scanned()).toMatchObject([packet, packet]);
  expect(selectors.getSmartInventoryScannedItems(state(), 'another')).toEqual([]);

  await failNext('scanning/items/bulk');
  send(inventory.setGenericErrorInventory(false));
  send(inventory.multipleInsertSmartInventoryItems({ macAddress, items: scanned() }));
  await until(() => expect(selectors.getGenericErrorInventory(state())).toBe(true));
  // The packets come from `scanned()` again, which shows that the failed save kept them. Only a
  // save that succeeds empties the list.
  await fill(macAddress, ...scanned());
  expect(scanned()).toEqual([]);

  const mark = inventory.markSmartInventoryRemoveItem({ macAddress, eanCode: MILK });
  send(mark);
  // Not awaited yet, so that the next mark falls between the request and its answer. Only the
  // packet marked before may be removed, which leaves one of the two.
  const removal = change(inventory.removeSmartInventoryItems({ macAddress }));
  // The next packet is scanned before the answer.
  send(mark);
  await removal;
  expect(itemsOf(macAddress)).toMatchObject([packet]);
  send(mark);
  // One packet is left, and its code has been marked twice by now. It still counts once, so no
  // more can be marked than is there.
  expect(selectors.getSmartInventoryRemoveItems(state(), macAddress)).toHaveLength(1);
});

test('groceries that are put away leave scanned food that was checked, and each product counts as one', async () => {
  const macAddress = 'shopping';
  const scanned = () => selectors.getSmartInventoryScannedItems(state(), macAddress);
  send(inventory.setSmartInventoryScannedItem({ macAddress, items: withChecked([], item('Milk'), 'a') }));
  // Rice was never scanned, so saving it must not clear the scanned Milk.
  await fill(macAddress, { ...item('Rice'), id: 1 });
  expect(scanned()).toMatchObject([{ name: 'Milk' }]);

  // The product comes without a quantity; the scan has to add the 1 and put Eggs behind Milk.
  const payload = { name: 'Eggs' } as ScannedProduct;
  vi.spyOn(service, 'sendBarcode').mockReturnValueOnce(from([{ status: 200, data: { payload } }]));
  await change(inventory.sendSmartInventoryBarcode({ macAddress, eanRecognized: '77', inventoryId: 1 }));
  expect(scanned()).toMatchObject([{ name: 'Milk' }, { name: 'Eggs', quantity: 1 }]);
});

test('only food of the open inventory is removed, not what was marked in the one below', async () => {
  const eanCode = '2000000000015';
  await fill('below', { ...item('Milk'), eanCode });
  const [butter] = await fill('above', { ...item('Butter'), eanCode });
  const removeItems = vi.spyOn(service, 'removeSmartInventoryItems');
  // Both inventories have a marked item with the same code. Marks are kept by address, so the
  // request may hold only the id of Butter.
  send(inventory.markSmartInventoryRemoveItem({ macAddress: 'below', eanCode }));
  send(inventory.markSmartInventoryRemoveItem({ macAddress: 'above', eanCode }));
  await change(inventory.removeSmartInventoryItems({ macAddress: 'above' }));
  expect(removeItems.mock.lastCall).toEqual([{ macAddress: 'above', itemIds: [butter!.id] }]);
});

test('an empty successful response counts as success', async () => {
  // Only the answer to the insertion is emptied. Reading the list uses another path, so Rice can
  // still arrive.
  answerWith('silent/items/bulk', '');
  expect(await fill('silent', item('Rice'))).toMatchObject([{ name: 'Rice' }]);
});

test('something else than items is a failure, and leaves what is there', async () => {
  const macAddress = 'garbled';
  await fill(macAddress, item('Rice'));
  // The payload is one object where a list is expected. Storing it would replace Rice by something
  // that no page can show.
  answerWith('garbled/items', '{"payload":{"id":1}}');
  send(inventory.retrieveSmartInventoryItems({ macAddress }));
  await until(() => expect(selectors.getSmartInventoryProgress(state(), macAddress)).toBe('failed'));
  expect(stored(macAddress)).toEqual(['Rice']);
});

test('what somebody else has put on a refrigerator’s own lists is there at the next look', async () => {
  const macAddress = 'cold';
  const list = { macAddress, shoppingList: refrigeratorKey(7) };
  const look = () =>
    Promise.all([
      change(shopping.retrieveShoppingListRef({ macAddress })),
      change(shopping.retrieveItemsDetailShoppingList(list)),
    ]);
  expect(await look()).toEqual([true, true]);
  // One body answers both requests, as the paths of both contain this address: the lists are taken
  // from `foodLists` and the entries from `items`. The second look must ask again and not rely on
  // the first.
  const payload = { foodLists: [{ id: 7, name: 'Market' }], items: [{ id: 1, name: 'Tea' }] };
  answerWith(`refrigerator/${macAddress}`, JSON.stringify({ payload }));
  await look();
  // The refrigerator's own lists are kept under a key made from its address, apart from the lists
  // that have the plain address as key.
  const names = [listsOf(refrigeratorKey(macAddress)), entriesOf(list.shoppingList)].flat().map(({ name }) => name);
  expect(names).toEqual(['Market', 'Tea']);
});

test('a cached response doesn’t undo a change of a place or an entry', async () => {
  const list = { macAddress: 'stale', shoppingList: 12 };
  await change(shopping.addItemToSmartStorageShoppingList({ ...list, data: { name: 'Tea' } }));
  // Read once so that there is an answer to be cached, with Tea in it.
  const entries = await lastValueFrom(service.retrieveSmartStorageDetailShoppingList(list));
  await change(
    shopping.deleteFoodItemToShoppingList({ ...list, shoppingListItem: entries.data.payload.items[0]!.id! }),
  );
  // The first value is the one a cache would supply, so it must already be without the deleted
  // entry. `lastValueFrom` would hide an outdated first value.
  expect((await firstValueFrom(service.retrieveSmartStorageDetailShoppingList(list))).data.payload.items).toEqual([]);

  await lastValueFrom(service.fetchSmartInventoryPositions());
  await change(inventory.createSmartInventoryPosition({ customName: 'Attic' }));
  const attic = (await firstValueFrom(service.fetchSmartInventoryPositions())).data.payload.at(-1)!;
  expect(attic.customName).toBe('Attic');
  // Places are shared by all inventories, so Attic would turn up in the tests below that expect
  // exactly one custom place.
  await change(inventory.deleteSmartInventoryPosition({ id: attic.id }));
});

test('a place is created and renamed although the cloud only confirms it', async () => {
  const { fetch: request } = globalThis;
  const spy = vi.spyOn(globalThis, 'fetch');
  onTestFinished(() => spy.mockRestore());
  const onlyConfirmed = (action: PayloadAction<object>) => {
    // The cloud does the work, but its answer becomes a bare 'OK' without a place in it. Only the
    // next request is replaced, so the reading that follows gets real data, and that is where the
    // name and the id have to come from.
    spy.mockImplementationOnce(async (...sent) => (await request(...sent)) && new Response('OK'));
    return change(action);
  };
  const places = () => selectors.getSmartInventoryCustomPositions(state());
  expect(await onlyConfirmed(inventory.createSmartInventoryPosition({ customName: 'Cellar' }))).toBe(true);
  await until(() => expect(places()).toMatchObject([{ customName: 'Cellar' }]));
  const { id } = places()[0]!;
  expect(await onlyConfirmed(inventory.updateSmartInventoryPosition({ id, customName: 'Vault' }))).toBe(true);
  await until(() => expect(places()).toMatchObject([{ customName: 'Vault' }]));
  await change(inventory.deleteSmartInventoryPosition({ id }));
});

test('a custom place is loaded again; deleting it moves its food to the fridge of the same inventory', async () => {
  const macAddress = 'garage';
  const places = () => selectors.getSmartInventoryCustomPositions(state());
  const { answered, release } = holdBack('POST label-inventory/smart-inventory/positions');
  const creation = change(inventory.createSmartInventoryPosition({ customName: 'Garage' }));
  // The cloud has made the place by now, while the app still waits for the answer. The read below
  // therefore brings Garage before the creation is confirmed, and the late answer must not add it
  // a second time.
  await until(() => expect(answered).toHaveBeenCalled());
  send(inventory.retrieveSmartInventoryAllPositions());
  await until(() => expect(places()).toHaveLength(1));
  release();
  await creation;
  expect(places()).toHaveLength(1);
  // Emptied first, so that Garage can only come from the new read.
  send(inventory.storeSmartInventoryCustomPositions([]), inventory.retrieveSmartInventoryAllPositions());
  await until(() => expect(places()).toMatchObject([{ customName: 'Garage' }]));
  expect(selectors.getSmartInventoryPositions(state()).map(({ type }) => type)).not.toContain('custom');

  const { id } = places()[0]!;
  // Food in a custom place has the id of that place as its `preservationType`, written as a
  // string.
  await fill(macAddress, { ...item('Beer'), preservationType: String(id) });
  await world.control('faults', { path: `positions/${id}`, isChange: true, answer: 'cut' });
  expect(await change(inventory.deleteSmartInventoryPosition({ id }))).toBeNull();
  // The outcome was null, as nobody knows whether the deletion worked, but the place still has to
  // go once the cloud no longer lists it.
  await expect.poll(places).toEqual([]);
  // It counts as deleted, though it isn't there any more.
  expect(await change(inventory.deleteSmartInventoryPosition({ id }))).toBe(true);
  await until(() => expect(stored('widget')).toContain('Milk'));
  // Beer stays in its own inventory and moves to the fridge; otherwise it would point to a place
  // that is gone.
  expect(itemsOf(macAddress)).toMatchObject([{ name: 'Beer', preservationType: 'fridge' }]);
});

test.each([
  ['REF', 'REF', ['fridge', 'freezer', 'pantry', 'other']],
  ['FRE', 'FRE', ['freezer', 'other']],
  ['FRE', 'widget', ['fridge', 'freezer', 'pantry', 'other']],
])('with a %s open, the filters of the %s offer its places', async (type, key, offered) => {
  const macAddress = macOf(type);
  send(appliancesSlice.actions.setActiveApplianceId(macAddress));
  // A row whose key equals the type looks at the inventory of the appliance itself. 'widget'
  // belongs to no appliance, so it offers all four places even while a FRE is open.
  const { positions } = getSmartInventoryOrderAndFilters(state(), key === type ? macAddress : key);
  expect(positions.filter(({ name }) => name.startsWith('REF.')).map(({ id }) => id)).toEqual(offered);
});

test.each([
  ['REF', 'freezer', 'freezer'],
  ['REF', 'other', 'fridge'],
  ['FRE', 'fridge', 'freezer'],
])('while the list of a %s shows "%s", new food goes to the %s', (type, id, usual) => {
  const macAddress = macOf(type);
  const filters = { ...NO_FILTERS, positions: [{ id, name: id, selected: true }] };
  send(
    appliancesSlice.actions.setActiveApplianceId(macAddress),
    inventory.setSmartInventoryFilters({ macAddress, filters }),
  );
  // New food follows the place that is shown if food usually goes there: 'freezer' stays
  // 'freezer'. 'other' falls back to the fridge, and on a FRE, which has none, even a filter on
  // 'fridge' leads to the freezer.
  expect(getUsualPosition(state(), macAddress)).toMatchObject({ type: 'default', preservationType: usual });
});

test.each([
  ['4', 'fridge'],
  ['-18', 'freezer'],
])('a cabinet at %s °C takes food as a %s, and its filters still offer the other', async (tempSelZ3, kept) => {
  const cabinet = { email: world.cloud.email, model: 'REF-upright306', status: { tempSelZ3 } };
  const { macAddress } = await world.control('appliances', cabinet);
  // The cabinet was added to the cloud while the app was running, so the appliances must be read
  // again before it can be the active one.
  send(appliancesSlice.actions.retrieveAppliances());
  await until(() => expect(appliancesSlice.selectors.getAppliance(state(), macAddress)).toBeDefined());
  send(appliancesSlice.actions.setActiveApplianceId(macAddress));
  const builtIn = ['fridge', 'freezer'];
  const offered = (key: string) => getPlacesAsLists(state(), key).flatMap(({ id }) => (builtIn.includes(id) ? id : []));
  // The set temperature decides: at 4 the cabinet is a fridge only, at -18 a freezer only. The
  // inventory that belongs to no appliance keeps both.
  expect([macAddress, 'widget'].map(offered)).toEqual([[kept], builtIn]);
  // The filters still list both, in the usual order, so that food stored under the other place can
  // be found.
  expect(
    getSmartInventoryOrderAndFilters(state(), macAddress)
      .positions.slice(0, 2)
      .map(({ id }) => id),
  ).toEqual(builtIn);
});

test('without reception a shopper keeps the food and the lists that are known, as maybe old ones', async () => {
  const macAddress = 'shop';
  await fill(macAddress, item('Eggs'));
  await change(shopping.createSmartStorageShoppingList({ macAddress, name: 'Market' }));
  await until(() => expect(listsOf(macAddress)).toHaveLength(1));
  const list = { macAddress, shoppingList: listsOf(macAddress)[0]!.id };
  await change(shopping.addItemToSmartStorageShoppingList({ ...list, data: { name: 'Tea', qty: 1 } }));
  await until(() => expect(entriesOf(list.shoppingList)).toHaveLength(1));

  const of = shoppingListsSlice.selectors;
  const progress = () => [
    selectors.getSmartInventoryProgress(state(), macAddress),
    of.getShoppingListsProgress(state(), macAddress),
    of.getShoppingListProgress(state(), list.shoppingList),
  ];
  // Everything has to be 'ready' before the faults begin, or a 'failed' could come from a first
  // load with nothing to keep.
  await until(() => expect(progress()).toEqual(['ready', 'ready', 'ready']));
  // One fault would be used up by the first read; this many cover all three, including repeated
  // attempts.
  await world.control('faults', { path: macAddress, status: 500, times: 99 });
  send(
    inventory.retrieveSmartInventoryItems({ macAddress }),
    shopping.retrieveSmartStorageShoppingList({ macAddress }),
    shopping.retrieveSmartStorageDetailShoppingList(list),
  );
  // The pages tell by this that what they show may be old.
  await until(() => expect(progress()).toEqual(['failed', 'failed', 'failed']));
  await endFaults(world.cloud.url);
  expect([stored(macAddress), listsOf(macAddress), entriesOf(list.shoppingList)]).toMatchObject([
    ['Eggs'],
    [{ name: 'Market' }],
    [{ name: 'Tea' }],
  ]);
});

test('an answer that can’t be read is a failure, and leaves what is there', async () => {
  const { actions, selectors: garments } = garmentsSlice;
  world.store.dispatch(actions.updateLabelInventoryItem({ id: 'shirt', name: 'Shirt' }));
  await until(() => expect(garments.getCountGarments(state())).toBe(1));
  const garbled = new Response('{"payload":{"labels":7}}');
  vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(garbled);
  world.store.dispatch(actions.retrieveLabelInventoryList());
  // The store is meant to stay as it is, so it can't show when the answer was handled. A used body
  // tells that the app has read it.
  await until(() => expect(garbled.bodyUsed).toBe(true));
  expect(garments.getLabelInventoryList(state())).toHaveLength(1);
  // Also if the confirmation is lost.
  await world.control('faults', { path: 'label/shirt', isChange: true, answer: 'cut' });
  // The cloud deletes the shirt and only the confirmation is cut off, so it has to leave the list
  // all the same.
  world.store.dispatch(actions.deleteLabelInventoryItem('shirt'));
  await expect
    .poll(() => garments.getLabelInventoryList(state()))
    .not.toContainEqual(expect.objectContaining({ id: 'shirt' }));
});
