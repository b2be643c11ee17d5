/*
 * Feeds actions straight to the shopping list reducer and checks which local ticks and put-away
 * marks outlive a restart, a fresh read or the completion of a list. A restart is a JSON round
 * trip of the persisted part, rehydrated into an undefined state, so the entries have to be read
 * again. The clock is faked because the age of a tick decides whether it still counts.
 */
import type { Action } from '@reduxjs/toolkit';
import { beforeEach, expect, test, vi } from 'vitest';
import { rehydrate } from '@/app/core/persistedState';
import { shoppingListsSlice } from './shoppingListsSlice';

const { actions, reducer } = shoppingListsSlice;
const ofList = { macAddress: 'widget', shoppingList: 7 };

const shoppingTime = new Date(2026, 2, 7, 17);
beforeEach(() => void vi.useFakeTimers({ now: shoppingTime }));

test('after a restart in the shop its ticks are still there, except those of deleted entries', () => {
  const { ticks } = [1, 2].reduce(
    (state, shoppingListItem) => reducer(state, actions.tickOffline({ ...ofList, shoppingListItem, inCart: true })),
    shoppingListsSlice.getInitialState(),
  );
  const restarted = reducer(undefined, rehydrate({ shoppingLists: JSON.parse(JSON.stringify({ ticks })) }));
  // Entry 1 comes without `inCart`, which counts as false, so its stored tick overrides it. Entry
  // 2 is missing from the items, so its tick is dropped.
  const read = reducer(
    restarted,
    actions.storeCurrentShoppingListRef({ shoppingList: 7, items: [{ id: 1, name: 'Tea' }] }),
  );
  expect(read.entries[7]).toMatchObject([{ name: 'Tea', inCart: true }]);
  expect(read.ticks).toMatchObject({ 1: { ...ofList, shoppingListItem: 1, inCart: true } });
  expect(reducer(read, actions.storeShoppingList({ macAddress: 'widget', lists: [] })).ticks).toEqual({});
});

test('what was put away before a restart isn’t put away again, until its list is repeated', () => {
  const { putAway } = reducer(undefined, actions.entriesPutAway([1, 2]));
  const restarted = reducer(undefined, rehydrate({ shoppingLists: JSON.parse(JSON.stringify({ putAway })) }));
  const read = (...carts: boolean[]) =>
    actions.storeCurrentShoppingListRef({
      shoppingList: 7,
      items: carts.map((inCart, place) => ({ id: place + 1, name: 'Tea', inCart })),
    });
  expect(reducer(restarted, read(true, true)).putAway).toEqual([1, 2]);
  // Entry 2 is out of the cart again, so its mark goes while that of entry 1 stays.
  expect(reducer(restarted, read(true, false)).putAway).toEqual([1]);
});

test.each(['lists', 'entries'])(
  'once a list is known as completed, its food is put away anew: the %s come last',
  (last) => {
    const after = (events: Action[], state = shoppingListsSlice.getInitialState()) => events.reduce(reducer, state);
    const items = [{ id: 1, name: 'Tea', inCart: true }];
    const entries = actions.storeCurrentShoppingListRef({ shoppingList: 7, items });
    const lists = (completed: boolean) =>
      actions.storeShoppingList({ macAddress: 'widget', lists: [{ id: 7, name: 'Market', completed }] });
    // Id 2 is in no list, so its mark must outlast the completion of list 7.
    const unanswered = after([lists(false), entries, actions.entriesPutAway([1, 2]), lists(false), entries]);
    expect(unanswered.putAway).toEqual([1, 2]);
    // Completion needs both the list and its entries. With the entries emptied, `lists(true)`
    // finds nothing to forget, and only the read after it drops id 1.
    const { putAway } =
      last === 'lists'
        ? after([lists(true)], unanswered)
        : after([lists(true), entries], { ...unanswered, entries: {} });
    expect(putAway).toEqual([2]);
  },
);

test('a tick that was never sent doesn’t count for the shopping of another day', () => {
  const tick = actions.tickOffline({ ...ofList, shoppingListItem: 1, inCart: true });
  const ticked = reducer(undefined, tick);
  const read = actions.storeCurrentShoppingListRef({
    shoppingList: 7,
    items: [{ id: 1, name: 'Milk', inCart: false }],
  });
  vi.setSystemTime(shoppingTime.getTime() + 11 * 3_600_000);
  expect(reducer(ticked, read).entries[7]).toMatchObject([{ inCart: true }]);
  // Repeating the same value keeps the time of the first tick, so two hours later this one is 13
  // hours old and gives way to the service.
  const sentAgain = reducer(ticked, tick);
  vi.setSystemTime(shoppingTime.getTime() + 13 * 3_600_000);
  expect(reducer(sentAgain, read)).toMatchObject({ entries: { 7: [{ inCart: false }] }, ticks: {} });
});

test('a tick that was undone at once doesn’t come back while the service still gets one after the other', () => {
  const tick = (inCart: boolean) =>
    actions.manageSmartStorageShoppingListCart({ ...ofList, shoppingListItem: 1, inCart });
  const read = (inCart: boolean) =>
    actions.storeCurrentShoppingListRef({ shoppingList: 7, items: [{ id: 1, name: 'Tea', inCart }] });
  // Two ticks are under way, so the first `read(false)` matches the undone tick without deleting
  // it, and it can still override both later `read(true)`. After the second answer the count is 0,
  // and a matching read deletes it.
  const answered = actions.tickAnswered({ ...ofList, shoppingListItem: 1 });
  // What is read first is from before both.
  const between = [tick(true), tick(false), read(false), read(true), answered, read(true)].reduce(
    reducer,
    shoppingListsSlice.getInitialState(),
  );
  expect(between.entries[7]).toMatchObject([{ inCart: false }]);
  expect([answered, read(false)].reduce(reducer, between).ticks).toEqual({});
});
