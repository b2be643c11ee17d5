import { expect, test, vi } from 'vitest';
import { withCloud } from '../../../../../cloud/test/withCloud';
import { foodListsSlice } from './state/foodListsSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { shoppingListsSlice } from './state/shoppingListsSlice';
import { smartInventorySlice } from './state/smartInventorySlice';
import { garmentsSlice } from '@/screens/appliance-dashboard/dashboards/laundry-features/state/garmentsSlice';
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';

const world = withCloud();
const state = () => world.store.getState();
const { actions: lists } = foodListsSlice;
const { actions: inventory, selectors } = smartInventorySlice;
const { actions: shopping } = shoppingListsSlice;
const widget = { macAddress: 'widget' };

const failNext = (path: string) =>
  fetch(`${world.cloud.url}/control/faults`, { method: 'POST', body: JSON.stringify({ path, status: 500 }) });
const stored = () => selectors.getSmartInventoryItems(state()).map(({ name }) => name);
const item = (name: string): SmartInventoryItem => ({
  id: name,
  name,
  quantity: 1,
  expirationDate: '2026-03-05T10:00Z',
});

test('lists that are made at the same time are all there, and the wines are known as such', async () => {
  await vi.waitFor(() => expect(appliancesSlice.selectors.isListLoaded(state())).toBe(true));
  const appliances = Object.values(appliancesSlice.selectors.getAppliances(state()));
  const { macAddress } = appliances.find(({ applianceTypeName }) => applianceTypeName === 'REF')!;
  const shown = () =>
    foodListsSlice.selectors
      .getFoodListRefrigerator(state())
      .filter(({ type }) => type === 'custom' || type === 'wines')
      .map(({ name, type }) => [name, type]);
  const made = [
    ['Party', 'custom'],
    ['REF.FOOD_LIST.WINES', 'wines'],
    ['Cellar', 'custom'],
  ];
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
  for (const [name] of made) world.store.dispatch(lists.createInventoryFoodList({ name: name! }));
  await vi.waitFor(() => expect(shown()).toEqual(made));
  world.store.dispatch(lists.retrieveInventoryFoodList(macAddress));
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(shown()).toEqual(made);
});

test('what is moved to a shopping list leaves the inventory, and what the list hasn’t taken stays', async () => {
  world.store.dispatch(
    inventory.multipleInsertSmartInventoryItems({ ...widget, items: ['Rice', 'Tea', 'Salt'].map(item) }),
  );
  await vi.waitFor(() => expect(stored().toSorted()).toEqual(['Rice', 'Salt', 'Tea']));
  expect(selectors.getSmartInventoryItems(state())[0]!.expirationDate).toBe('2026/03/05');

  await failNext('list/item');
  const items = selectors.getSmartInventoryItems(state());
  world.store.dispatch(inventory.moveSmartInventoryItemsToShoppingList({ ...widget, shoppingList: 'week', items }));
  await vi.waitFor(() => expect(stored()).toEqual([items[0]!.name]));
  const bought = shoppingListsSlice.selectors.getCurrentShoppingListRef(state()).map(({ name }) => name);
  expect(bought).toEqual(items.slice(1).map(({ name }) => name));
  expect(selectors.getGenericErrorInventory(state())).toBe(true);
});

test('several entries that are added at once all reach the list', async () => {
  for (const name of ['Eggs', 'Flour', 'Yeast'])
    world.store.dispatch(
      shopping.addItemToSmartStorageShoppingList({ ...widget, shoppingList: 'bakery', data: { name } }),
    );
  const entries = () => shoppingListsSlice.selectors.getCurrentShoppingListRef(state()).map(({ name }) => name);
  await vi.waitFor(() => expect(entries()).toEqual(['Eggs', 'Flour', 'Yeast']));
});

test('a place of one’s own is still known when the places are read again', async () => {
  const places = () => selectors.getSmartInventoryCustomPositions(state()).map(({ customName }) => customName);
  world.store.dispatch(inventory.createSmartInventoryPosition({ customName: 'Garage' }));
  await vi.waitFor(() => expect(places()).toEqual(['Garage']));
  world.store.dispatch(inventory.storeSmartInventoryCustomPositions([]));
  world.store.dispatch(inventory.retrieveSmartInventoryAllPositions());
  await vi.waitFor(() => expect(places()).toEqual(['Garage']));
  expect(selectors.getSmartInventoryPositions(state()).map(({ type }) => type)).not.toContain('custom');
});

test('an answer without its list is a failure, and leaves what is there', async () => {
  const { actions, selectors: garments } = garmentsSlice;
  world.store.dispatch(actions.updateLabelInventoryItem({ id: 'shirt', name: 'Shirt' }));
  await vi.waitFor(() => expect(garments.getCountGarments(state())).toBe(1));
  vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('{"payload":{}}'));
  world.store.dispatch(actions.retrieveLabelInventoryList());
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(garments.getLabelInventoryList(state())).toHaveLength(1);
  world.store.dispatch(actions.deleteLabelInventoryItem('shirt'));
  await vi.waitFor(() => expect(garments.getCountGarments(state())).toBe(0));
});
