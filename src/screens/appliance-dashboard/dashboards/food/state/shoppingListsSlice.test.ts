import { expect, test } from 'vitest';
import { rehydrate } from '@/app/core/persistedState';
import { shoppingListsSlice } from './shoppingListsSlice';

const { actions, reducer } = shoppingListsSlice;
const ofList = { macAddress: 'widget', shoppingList: 7 };

test('after a restart in the shop its ticks are still there, except those of deleted entries', () => {
  const { ticks } = [1, 2].reduce(
    (state, shoppingListItem) => reducer(state, actions.tickOffline({ ...ofList, shoppingListItem, inCart: true })),
    shoppingListsSlice.getInitialState(),
  );
  const restarted = reducer(undefined, rehydrate({ shoppingLists: JSON.parse(JSON.stringify({ ticks })) }));
  const read = reducer(
    restarted,
    actions.storeCurrentShoppingListRef({ shoppingList: 7, items: [{ id: 1, name: 'Tea' }] }),
  );
  expect(read.entries[7]).toMatchObject([{ name: 'Tea', inCart: true }]);
  expect(read.ticks).toEqual({ 1: { ...ofList, shoppingListItem: 1, inCart: true } });
  expect(reducer(read, actions.storeShoppingList({ macAddress: 'widget', lists: [] })).ticks).toEqual({});
});
