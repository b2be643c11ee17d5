/*
 * Runs the shopping list operations on a store that is connected to a test cloud, including
 * requests that fail and changes that another phone makes. `afterShopping` gives the tests a
 * common starting point: a list with two foods in the cart and one still to buy. Direct calls to
 * `labelInventoryMicroService` often play the other phone, so the store's copy is out of date when
 * an operation starts. The store is mainly checked with `until`, because it may catch up only
 * after an operation has returned.
 */
import { lastValueFrom, of, throwError } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { HOUR_MS } from '@/app/core/durations';
import { rehydrate } from '@/app/core/persistedState';
import { sendChange } from '@/app/frame/sendChange';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { LabelInventoryMicroservice } from '@/services/clients/LabelInventoryMicroservice';
import { defaultFoodLists } from '@/services/clients/foodSamples';
import { httpClients } from '@/services/httpClients';
import { utilsSlice } from '@/services/state/utilsSlice';
import { withCloud } from '../../../../../../cloud/test/withCloud';
import { foodListsSlice } from '../state/foodListsSlice';
import { shoppingListsSlice } from '../state/shoppingListsSlice';
import { smartInventorySlice } from '../state/smartInventorySlice';
import {
  addToList,
  completeList,
  completeOrRepeatLists,
  createList,
  deleteLists,
  renameList,
  repeatList,
  setInCart,
  validateCart,
} from './listOperations';
import { refrigeratorKey, serviceId } from './model/listKinds';

const world = withCloud();
const state = () => world.store.getState();
const { actions, selectors } = shoppingListsSlice;
const { labelInventoryMicroService } = httpClients;
const until = vi.waitFor;
/**
 * The fault is used up by one request, so a later attempt succeeds without any reset.
 */
const failNext = (path: string) => world.control('faults', { path, status: 500 });

/** In an inventory of its own: 450 g of peas and the milk are in the cart, the tea is not. */
async function afterShopping(macAddress: string, isOfRefrigerator = false) {
  const { dispatch } = world.store;
  // Lists of a refrigerator are looked up under a key of their own, apart from those of the
  // inventory.
  const inventory = isOfRefrigerator ? refrigeratorKey(macAddress) : macAddress;
  // These are functions because the state is replaced with each change; calling them again reads
  // the current list. The `!` hides that the list is missing until it has been loaded.
  const list = () => selectors.getShoppingLists(state(), inventory)[0]!;
  const entries = () => selectors.getCurrentShoppingListRef(state(), list().id);
  if (isOfRefrigerator) {
    // This list is created directly at the service, so the store has to be told to load it.
    await lastValueFrom(labelInventoryMicroService.createShoppingListRef({ macAddress, name: 'Market' }));
    dispatch(actions.retrieveShoppingListRef({ macAddress }));
  } else await dispatch(createList(macAddress, 'Market'));
  await until(() => expect(list()).toBeDefined());
  const at = () => ({ macAddress, list: list() });
  for (const data of [{ name: 'Peas', qty: 450, unit: 'g' }, { name: 'Milk' }, { name: 'Tea', tags: [] }])
    await dispatch(
      sendChange(actions.addItemToSmartStorageShoppingList({ macAddress, shoppingList: list().id, data })),
    );
  await until(() => expect(entries()).toHaveLength(3));
  for (const entry of entries().slice(0, 2)) await dispatch(sendChange(setInCart(at(), entry, true)));
  // A tick that was still waiting would blur the tests that check for unconfirmed ticks.
  await until(() => expect(selectors.getUnconfirmedTicks(state())).toEqual({}));
  dispatch(actions.storeLastActions(null));
  const food = () => smartInventorySlice.selectors.getSmartInventoryItems(state(), macAddress);
  return { at, list, entries, food };
}

test.each([
  ['an inventory', false, 'larder-smart/list'],
  ['a refrigerator', true, 'larder-own/food-list/'],
])(
  'a list of %s is completed only once its cart is in the inventory, and repeated with an empty cart',
  async (_, isOfRefrigerator, path) => {
    // The path serves twice: its first part is the address, as `larder-smart` in
    // `larder-smart/list`, and the whole is the path that fails below.
    const { at, list, entries, food } = await afterShopping(path.split('/')[0]!, isOfRefrigerator);
    const turn = () => world.store.dispatch(completeOrRepeatLists([at()]));

    // The first attempt fails at the bulk request for the items, the second at the list's own
    // path. Neither may leave the list completed or record a last action.
    await failNext('items/bulk');
    expect(await turn()).toBe(false);
    await failNext(path);
    expect(await turn()).toBe(false);
    expect([list().completed, selectors.getLastAction(state())]).toEqual([false, null]);

    expect(await turn()).toBe(true);
    await until(() => expect(list().completed).toBe(true));
    // After three attempts, each food is there once. Milk was added without a quantity and counts
    // as 1.
    await until(() =>
      expect(food().map(({ name, quantity }) => [name, quantity])).toEqual([
        ['Milk', 1],
        ['Peas', 450],
      ]),
    );

    // The same call now repeats the list, since `at()` passes one that is completed.
    expect(await turn()).toBe(true);
    await until(() => expect(list().completed).toBe(false));
    await until(() => expect(entries().map(({ inCart }) => inCart)).toEqual([false, false, false]));
  },
);

test('a list is renamed and deleted among those of its kind, whatever else has its id', async () => {
  const { dispatch } = world.store;
  const macAddress = 'larder-alike';
  // A food list and a shopping list are created with the same id, name and address, so only their
  // kind tells them apart.
  const alike = { macAddress, id: '7', name: 'Week' };
  const { createFoodListRefrigerator, retrieveFoodListRefrigerator } = labelInventoryMicroService;
  await lastValueFrom(createFoodListRefrigerator(alike));
  await dispatch(sendChange(actions.createSmartStorageShoppingList(alike)));
  const lists = () => selectors.getShoppingLists(state(), macAddress);
  await until(() => expect(lists()).toHaveLength(1));
  await dispatch(renameList({ macAddress, list: lists()[0]! }, 'Month'));
  await until(() => expect(lists()).toMatchObject([{ name: 'Month' }]));
  await dispatch(deleteLists([{ macAddress, list: lists()[0]! }]));
  await until(() => expect(lists()).toEqual([]));
  // The food list must still be there as Week; if it were gone or called Month, an operation would
  // have hit the wrong kind.
  const { foodLists } = (await lastValueFrom(retrieveFoodListRefrigerator(macAddress))).data.payload;
  expect(foodLists).toMatchObject([{ name: 'Week' }]);
});

test.each([
  ['an inventory', 'larder-renamed', false, labelInventoryMicroService.editSmartStorageShoppingList],
  ['a refrigerator', 'larder-own-renamed', true, labelInventoryMicroService.editShoppingListRef],
])('a list of %s is renamed as another phone has left it, until it is deleted', async (_, key, isOwn, edit) => {
  const { dispatch } = world.store;
  const { at, list } = await afterShopping(key, isOwn);
  // Taken before the other phone's change, so this copy still says that the list isn't completed.
  // Renaming from it must not reset `completed` to false.
  const known = at();
  const elsewhere = { macAddress: key, shoppingListId: serviceId(list().id), name: 'Market', completed: true };
  await lastValueFrom(edit(elsewhere));
  expect(await dispatch(renameList(known, 'Week'))).toBe(true);
  await until(() => expect(list()).toMatchObject({ name: 'Week', completed: true }));

  // The answer to the deletion is cut off, so the result is `null` rather than true or false. The
  // list still disappears, and renaming it afterwards gives false.
  await world.control('faults', { path: key, isChange: true, answer: 'cut' });
  expect(await dispatch(deleteLists([known]))).toBeNull();
  await expect.poll(list).toBeUndefined();
  expect(await dispatch(renameList(known, 'Month'))).toBe(false);
});

test('a cart whose list could not be completed is not put away twice', async () => {
  const { at, list, entries, food } = await afterShopping('larder-cart');
  const validate = () =>
    world.store.dispatch(validateCart(at(), [{ id: entries()[0]!.id!, name: 'Peas', quantity: 1 }]));
  await failNext('items/bulk');
  expect(await validate()).toBe(false);
  await failNext('larder-cart/list');
  expect(await validate()).toBe(false);
  expect(await validate()).toBe(true);
  await until(() => expect(list().completed).toBe(true));
  // One entry, not two: the matcher also compares the array's length. Milk is missing because
  // `validate` passes on just the peas.
  await until(() => expect(food()).toMatchObject([{ name: 'Peas' }]));
});

test('a list is completed with what another phone has put into the cart', async () => {
  const { at, entries, food } = await afterShopping('larder-together');
  // Tea is put into the cart without the store's knowledge; that it ends up in the inventory shows
  // that completing doesn't rely on the store's old entries.
  const tea = { shoppingListItem: entries()[2]!.id!, inCart: true };
  await lastValueFrom(labelInventoryMicroService.manageSmartStorageShoppingListCart(tea));
  expect(await world.store.dispatch(completeOrRepeatLists([at()]))).toBe(true);
  await until(() => expect(food().map(({ name }) => name)).toEqual(['Tea', 'Milk', 'Peas']));
});

test('a tick in a refrigerator’s list leaves what another phone has changed meanwhile', async () => {
  const { at, list, entries } = await afterShopping('larder-ticks', true);
  const peas = entries()[0]!;
  const [shoppingList, shoppingListItem] = [list().id, peas.id!].map(serviceId) as [string, string];
  const path = { macAddress: at().macAddress, shoppingList, shoppingListItem };
  const data = { ...peas, id: shoppingListItem, quantity: 900, qty: 900 };
  await lastValueFrom(labelInventoryMicroService.editFoodItemShoppingList({ ...path, data }));
  // `peas` still says 450 while the service has 900. A tick that sent the whole old entry would
  // undo the other phone's change.
  expect(await world.store.dispatch(sendChange(setInCart(at(), peas, false)))).toBe(true);
  await until(() => expect(entries()[0]).toMatchObject({ name: 'Peas', quantity: 900, inCart: false }));
});

test('a list that is completed from the overview is put away where each food belongs, and with a date', async () => {
  const macAddress = 'larder-places';
  const { at, list, food } = await afterShopping(macAddress);
  const complete = () => world.store.dispatch(completeOrRepeatLists([at()]));
  const foodLists = of({ status: 200, data: { payload: { foodLists: defaultFoodLists } } });
  const unread = throwError(() => new Error('No reception'));
  const readLists = vi.spyOn(LabelInventoryMicroservice, 'retrieveFoodListRefrigerator');
  // The first read of the food lists fails and the second works; after that, the spy falls back to
  // the real method.
  readLists.mockReturnValueOnce(unread).mockReturnValueOnce(foodLists);
  expect(await complete()).toBe(false);

  world.store.dispatch(foodListsSlice.actions.storeInventoryFoodItemRefrigerator([]));
  vi.spyOn(LabelInventoryMicroservice, 'retrieveFoodItemRefrigerator').mockReturnValueOnce(unread);
  expect(await complete()).toBe(false);
  // Either failed read must stop the completion before anything is put away.
  expect([list().completed, food()]).toEqual([false, []]);

  expect(await complete()).toBe(true);
  // The dates depend on the day of the test, so only their presence is checked.
  await until(() =>
    expect(
      food().map(({ name, preservationType, expirationDate }) => [name, preservationType, !!expirationDate]),
    ).toEqual([
      ['Milk', 'fridge', true],
      ['Peas', 'freezer', true],
    ]),
  );
});

test('a cart isn’t put away again after somebody else has completed the list', async () => {
  const { at, list, entries, food } = await afterShopping('larder-shared');
  const { id: shoppingListId, name } = list();
  const completed = { macAddress: 'larder-shared', shoppingListId, name, completed: true };
  await lastValueFrom(labelInventoryMicroService.editSmartStorageShoppingList(completed));
  // The store must still be out of date here, or the test wouldn't show that `validateCart`
  // notices a completion it hasn't been told about.
  expect(list().completed).toBe(false);
  expect(await world.store.dispatch(validateCart(at(), [{ id: entries()[0]!.id!, name: 'Peas', quantity: 1 }]))).toBe(
    true,
  );
  // The result above is true although nothing was put away: the store now knows that the list is
  // completed, and the inventory stays empty.
  expect([list().completed, selectors.getLastAction(state()), food()]).toEqual([true, 'ALREADY_COMPLETED', []]);
});

test('food that is still to be bought is on the list only once', async () => {
  const { at, entries } = await afterShopping('larder-again');
  // The second tap comes before the first one is answered.
  await Promise.all(['tea', 'Tea', 'Milk'].map((name) => world.store.dispatch(addToList(at(), { name, qty: 1 }))));
  // The open Tea grows from 1 to 3, as tea and Tea count as the same name. The Milk in the cart is
  // already bought, so another Milk gets an entry of its own.
  await until(() =>
    expect(entries().map(({ name, quantity, inCart }) => [name, quantity, inCart])).toEqual([
      ['Peas', 450, true],
      ['Milk', 1, true],
      ['Tea', 3, false],
      ['Milk', 1, false],
    ]),
  );
});

test('food is added even if another phone has just removed it or put it into the cart', async () => {
  const { at, entries } = await afterShopping('larder-two-phones');
  const { list, macAddress } = at();
  const tea = entries()[2]!.id!;
  const remove = { macAddress, shoppingList: list.id, shoppingListItem: tea };
  await lastValueFrom(labelInventoryMicroService.deleteFoodItemShoppingList(remove));
  await world.store.dispatch(addToList(at(), { name: 'Tea', qty: 1 }));
  // `id !== tea && name` gives false for the removed entry's id, so the Tea in the result must be
  // a new entry.
  await until(() => expect(entries().map(({ id, name }) => id !== tea && name)).toEqual(['Peas', 'Milk', 'Tea']));

  const bought = { shoppingListItem: entries()[2]!.id!, inCart: true };
  await lastValueFrom(labelInventoryMicroService.manageSmartStorageShoppingListCart(bought));
  await world.store.dispatch(addToList(at(), { name: 'Tea', qty: 1 }));
  // The new Tea is in the cart by now, so the second addition makes a fourth entry.
  await until(() => expect(entries().map(({ inCart }) => inCart)).toEqual([true, true, true, false]));
});

test('a tick that could not be sent is kept when the list is loaded again', async () => {
  const { at, entries } = await afterShopping('larder-ticks');
  const [peas, , tea] = entries();
  await failNext('/cart');
  expect(await world.store.dispatch(sendChange(setInCart(at(), tea!, true)))).toBe(false);
  await world.store.dispatch(sendChange(setInCart(at(), peas!, false)));
  await until(() => expect(selectors.getUnconfirmedTicks(state())).toMatchObject({ [tea!.id!]: { inCart: true } }));
  // The waiting tick already shows in the entries: Tea is in the cart here although its request
  // failed, and it keeps its empty `tags`.
  expect(entries()).toMatchObject([{ tags: ['setAsNotBought'] }, { inCart: true }, { inCart: true, tags: [] }]);
  world.store.dispatch(actions.resendTicks());
  await until(() => expect(selectors.getUnconfirmedTicks(state())).toEqual({}));
});

test('items ticked offline are sent when the connection is back, even without an open screen', async () => {
  const { dispatch } = world.store;
  const { at, entries } = await afterShopping('larder-offline');
  dispatch(utilsSlice.actions.setDeviceIsConnected(false));
  dispatch(actions.tickOffline(setInCart(at(), entries()[2]!, true).payload));
  // No action to resend the ticks follows, so the returning connection alone must set off the
  // sending.
  dispatch(utilsSlice.actions.setDeviceIsConnected(true));
  await until(() => expect(selectors.getUnconfirmedTicks(state())).toEqual({}));
  expect(entries().map(({ inCart }) => inCart)).toEqual([true, true, true]);
});

test('ticks that were waiting when the phone ended the app are sent after its next start, unless they are too old', async () => {
  const { at, entries } = await afterShopping('larder-restart');
  const ticks = entries().map((entry, place) => {
    const { payload } = setInCart(at(), entry, !entry.inCart);
    // The tick of the peas is 13 hours old and the others 11, which puts the age limit between the
    // two.
    return [entry.id, { ...payload, at: Date.now() - (place === 0 ? 13 : 11) * HOUR_MS }];
  });
  world.store.dispatch(rehydrate({ shoppingLists: { ticks: Object.fromEntries(ticks) as object } }));
  world.store.dispatch(sessionSlice.actions.homeShown());
  await until(() => expect(selectors.getUnconfirmedTicks(state())).toEqual({}));
  // The service is asked directly, because the store would show waiting ticks as if they had been
  // sent.
  const { data } = await lastValueFrom(
    labelInventoryMicroService.retrieveSmartStorageDetailShoppingList({
      macAddress: 'larder-restart',
      shoppingList: at().list.id,
    }),
  );
  // Each tick reverses its entry: Peas stays in the cart as its tick is too old, Milk is taken out
  // and Tea is put in.
  expect(data.payload.items.map(({ inCart }) => inCart)).toEqual([true, false, true]);
});

test('the second attempt to repeat a list removes the items that the first one could not remove', async () => {
  const { dispatch } = world.store;
  const { at, entries } = await afterShopping('larder-repeat');
  await dispatch(completeList(at()));
  await failNext('/cart');
  expect(await dispatch(repeatList(at()))).toBe(false);
  expect(await dispatch(repeatList(at()))).toBe(true);
  await until(() => expect(selectors.getUnconfirmedTicks(state())).toEqual({}));
  expect(entries().map(({ inCart }) => inCart)).toEqual([false, false, false]);
});

test('a list whose entries can’t be read is not repeated with its cart still full', async () => {
  // The list is marked as completed, so `completeOrRepeatLists` tries to repeat it, and the failed
  // read of its entries must make that attempt fail.
  const at = { macAddress: 'larder-unread', list: { id: 'unread', name: 'Market', completed: true } };
  await failNext('larder-unread/list/items/');
  expect(await world.store.dispatch(completeOrRepeatLists([at]))).toBe(false);
});
