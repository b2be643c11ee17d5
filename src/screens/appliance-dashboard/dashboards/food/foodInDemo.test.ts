/*
 * Takes the food inventory and its shopping lists through the store in demo mode, from the first
 * load to a validated cart. Most steps dispatch actions and then poll the selectors, because the
 * results may arrive later. The steps build on one another: ids, list positions and item order
 * left by one are what the next expects, so they can't be reordered.
 */
import type { Action } from '@reduxjs/toolkit';
import { expect, test, vi } from 'vitest';
import { withCloud } from '../../../../../cloud/test/withCloud';
import { leaveSession } from '@/account/session/leaveSession';
import { startDemoMode } from '@/appliances/demo/startDemoMode';
import { validateCart } from './shopping/listOperations';
import { shoppingListsSlice } from './state/shoppingListsSlice';
import { smartInventorySlice } from './state/smartInventorySlice';

const world = withCloud();
const state = () => world.store.getState();
const send = (...actions: Action[]) => actions.forEach((action) => world.store.dispatch(action));
const until = vi.waitFor;
const { actions: inventory, selectors } = smartInventorySlice;
const { actions: shopping, selectors: shopped } = shoppingListsSlice;
const macAddress = 'widget';

test('the demo keeps what is changed, gives no id twice, and asks no service', async () => {
  await world.store.dispatch(leaveSession());
  await world.store.dispatch(startDemoMode());
  // Spied on once the demo has started, so requests made while leaving the session or starting it
  // aren't counted.
  const asked = vi.spyOn(globalThis, 'fetch');
  const items = () => selectors.getSmartInventoryItems(state(), macAddress);
  const lists = () => shopped.getShoppingLists(state(), macAddress);
  send(
    inventory.retrieveSmartInventoryItems({ macAddress }),
    shopping.retrieveSmartStorageShoppingList({ macAddress }),
  );
  // The product is above 0 once both are loaded; if either is still empty it is 0 and the polling
  // goes on.
  await until(() => expect(items().length * lists().length).toBeGreaterThan(0));

  const [milk, salmon] = items();
  const jam = { id: '', name: 'Jam', quantity: 1 };
  send(
    inventory.multipleInsertSmartInventoryItems({ macAddress, items: [jam, jam] }),
    inventory.editSmartInventoryItems({ macAddress, items: [{ ...milk!, quantity: 3 }] }),
    shopping.createSmartStorageShoppingList({ macAddress, name: 'Fish' }),
  );
  await until(() => expect(lists().at(-1)?.name).toBe('Fish'));
  const shoppingList = lists().at(-1)!.id;
  send(inventory.moveSmartInventoryItemsToShoppingList({ macAddress, shoppingList, items: [salmon!] }));

  // Both jams were sent with the same id and come back in front with 1 and 2. Salmon stood second
  // and has moved out, so Spinach follows Milk.
  await until(() =>
    expect(items().slice(0, 4)).toMatchObject([
      { id: 1 },
      { id: 2 },
      { name: 'Milk', quantity: 3 },
      { name: 'Spinach' },
    ]),
  );
  expect(shopped.getCurrentShoppingListRef(state(), shoppingList)).toMatchObject([{ name: 'Salmon', inCart: false }]);

  const ofUnopened = { macAddress, shoppingList: lists()[1]!.id };
  const names = () => shopped.getCurrentShoppingListRef(state(), ofUnopened.shoppingList).map(({ name }) => name);
  send(inventory.moveSmartInventoryItemsToShoppingList({ ...ofUnopened, items: [milk!] }));
  // The moved item must join the three that the list had, not replace them.
  await until(() => expect(names()).toEqual(['Eggs', 'Bacon', 'Blueberries', 'Milk']));

  const list = lists()[1]!;
  const eggs = { id: shopped.getCurrentShoppingListRef(state(), list.id)[0]!.id!, name: 'Eggs', quantity: 6 };
  expect(await world.store.dispatch(validateCart({ macAddress, list }, [eggs]))).toBe(true);
  // Validating puts the bought eggs at the head of the inventory and leaves the new list in last
  // place.
  expect([lists()[1]?.completed, items()[0]?.name, lists().at(-1)?.name]).toEqual([true, 'Eggs', 'Fish']);
  expect(JSON.stringify(asked.mock.calls)).not.toContain('label-inventory');
});
