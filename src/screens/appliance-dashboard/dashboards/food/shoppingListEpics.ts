/*
 * Connects the shopping list actions with the inventory service and keeps the store in step with
 * the answers. Refrigerator lists have marked keys in the store but plain ids at the service, so
 * `serviceId` and `refrigeratorKey` convert them on the way out and back. Edits of a list or an
 * entry first read the current record, merge the change into it and send the result; afterwards
 * the affected data is read again. In the demo, changes are applied to the store instead, so a
 * list already loaded there must not be read again.
 */
import type { Action } from '@reduxjs/toolkit';
import { map, takeLast, type Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { NavigationService } from '@/app/core/NavigationService';
import { changeStored } from '@/app/frame/changeStored';
import { requestEpic } from '@/app/frame/requestEpic';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { httpClients } from '@/services/httpClients';
import type { Answer, Body } from '@/services/model/endpoint';
import type { ShoppingListItem, ShoppingListRecord } from '@/services/model/records/foodRecords';
import { utilsSlice } from '@/services/state/utilsSlice';
import { foodChangeEpic } from './foodChangeEpic';
import { asSentEntry, entryAsItem, type EntryChanges } from './editor/model/entries';
import type { ShoppingListOperation } from './model/inventoryActions';
import type { OfInventory } from './model/inventoryKey';
import { isBought, isOldTick, withCartState } from './shopping/model/cart';
import { isOfRefrigerator, refrigeratorKey, serviceId } from './shopping/model/listKinds';
import { readEntries } from './shopping/readEntries';
import { foodListsSlice } from './state/foodListsSlice';
import { shoppingListsSlice, type ListChange } from './state/shoppingListsSlice';

const { actions, selectors } = shoppingListsSlice;
const { getIsDemoMode } = demoSlice.selectors;
const { setDeviceIsConnected, setInternetConnectionStatus } = utilsSlice.actions;
const client = httpClients.labelInventoryMicroService;

type Id = ShoppingListRecord['id'];
type OfList = OfInventory<{ shoppingList: Id; noLoading?: boolean }>;
type OfEntry = OfList & { shoppingListItem: Id };
/**
 * The three forms are told apart by the key that is present: replaced fields, an amount to add, or
 * a tick.
 */
type EntryChange = OfEntry & ({ data: EntryChanges } | { more: number } | { inCart: boolean });
type Entries = Body<{ items: ShoppingListItem[] }>;

const LIST = 'shoppingListRefrigeratorLoading';

/** A refrigerator only marks entries that aren't bought, by a tag. */
const asRefrigeratorsEntry = (entry: ShoppingListItem): ShoppingListItem => ({
  ...entry,
  id: entry.id === undefined ? undefined : refrigeratorKey(entry.id),
  inCart: entry.inCart ?? isBought(entry),
});

/** Some screens would rather see the old entries than a loader. */
const unlessQuiet = (isLoading: boolean, { noLoading = false }: { noLoading?: boolean }) =>
  loadersSlice.actions.setLoader({ loaderName: LIST, value: isLoading && !noLoading });

const goBackFrom = ({ fromDetails }: { fromDetails?: boolean }) => {
  if (fromDetails) NavigationService.goBack();
};

/**
 * Both kinds of lists have a path of their own for this. What's cached comes first, but somebody else may have bought
 * things since.
 */
const entriesOf = ({ macAddress, shoppingList }: OfList) =>
  isOfRefrigerator(shoppingList)
    ? client.retrieveDetailShoppingList({ macAddress, shoppingList: serviceId(shoppingList), ignoreCache: true })
    : client.retrieveSmartStorageDetailShoppingList({ macAddress, shoppingList });

/**
 * Marks the ids right after reading, so that they match the keys under which the store and the
 * pages look entries up.
 */
const entriesIn = ({ payload: { items } }: Entries, { shoppingList }: OfList) =>
  isOfRefrigerator(shoppingList) ? items.map(asRefrigeratorsEntry) : items;

function storeEntries(answer: Entries, list: OfList, state: AppState) {
  const { shoppingList } = list;
  // Adds entries that were moved to the list before it was first loaded: in the demo only the store has them.
  const moved = getIsDemoMode(state) ? selectors.getCurrentShoppingListRef(state, shoppingList) : [];
  // Nothing removes duplicates here, so a second load in the demo would double the entries.
  // `retrieveShoppingListEntriesEpic` prevents that by skipping a list that is 'ready'.
  return actions.storeCurrentShoppingListRef({ shoppingList, items: [...entriesIn(answer, list), ...moved] });
}

/**
 * Turns a list action into a change of the demo's store, with `shoppingListId` renamed to `id`. A
 * new list may come without one.
 */
const listInDemo =
  (operation: ShoppingListOperation) =>
  ({ macAddress, shoppingListId: id, ...list }: OfInventory<{ shoppingListId?: Id; name?: string }>) =>
    actions.saveShoppingListDemo({ data: { ...list, id }, operation, activeApplianceId: macAddress });

function withChange(known: ShoppingListItem, change: EntryChange): ShoppingListItem {
  // The present quantity is taken through `entryAsItem` instead of from the raw record. With 2
  // known and `more: 3`, the result is 5.
  if ('more' in change) return { ...known, quantity: entryAsItem(known).quantity + change.more };
  return { ...known, ...('data' in change ? change.data : { inCart: change.inCart }) };
}

function entryInDemo(
  operation: ShoppingListOperation,
  { shoppingList: listId, shoppingListItem: id }: OfEntry,
  state: AppState,
  edit = (known: ShoppingListItem) => known,
) {
  // An entry that the store doesn't have gives no action at all, so `edit` can rely on getting a
  // record.
  const known = selectors.getCurrentShoppingListRef(state, listId).find((entry) => entry.id === id);
  // `id` and `listId` follow the edited fields, so a change can't move the result to another entry
  // or list.
  return known ? [actions.saveItemToShoppingListDemo({ data: { ...edit(known), id, listId }, operation })] : [];
}

/**
 * Shared by the epics that delete a list of either kind. The page is left while the action is
 * being built, thus before the store loses the list that the page shows.
 */
const deletion = {
  inDemo(list: OfInventory<{ shoppingListId: Id; fromDetails?: boolean }>) {
    goBackFrom(list);
    return listInDemo('DELETE')(list);
  },
  loader: LIST,
} as const;

/** The entries of both kinds of lists are changed and deleted under the refrigerator's path. */
const pathOf = ({ macAddress, shoppingList, shoppingListItem }: OfEntry) => ({
  macAddress,
  shoppingList: serviceId(shoppingList),
  shoppingListItem: serviceId(shoppingListItem),
});

/**
 * Reads the entries afresh, applies the change to the one concerned and sends it whole. `inCart`
 * is a tick that the service hasn't confirmed yet; it is laid over what was read.
 */
function changeEntry(change: EntryChange, state: AppState, inCart?: boolean) {
  const path = pathOf(change);
  // Spread last into the body, so the service gets its own ids there too and not the store's
  // marked ones.
  const ids = { id: path.shoppingListItem, listId: path.shoppingList };
  const foodLists = foodListsSlice.selectors.getFoodListRefrigerator(state, change.macAddress);
  return changeStored(
    entriesOf(change),
    (answer) => {
      // `entriesIn` has already marked the ids, so the search uses the id from the change and not
      // the converted one in `path`. An entry that is gone gives undefined instead of a body.
      const known = entriesIn(answer, change).find(({ id }) => String(id) === String(change.shoppingListItem));
      return known && { ...asSentEntry(withCartState(withChange(known, change), inCart), foodLists), ...ids };
    },
    (data) => client.editFoodItemShoppingList({ ...path, data }),
  );
}

type Lists = Body<{ foodLists: ShoppingListRecord[] }>;
type ChangedList = ListChange & { name: string; completed: boolean };

/** The lists of this list's kind, whatever is cached. */
const currentLists = ({ macAddress, shoppingList }: OfList) =>
  isOfRefrigerator(shoppingList)
    ? client.retrieveShoppingListRef({ macAddress, ignoreCache: true })
    : client.retrieveSmartStorageShoppingList({ macAddress });

/** The service takes the whole list, which another phone may have renamed or completed. */
function changeList<Answered>(
  { macAddress, shoppingListId: shoppingList, ...change }: ListChange,
  send: (list: ChangedList) => Observable<Answer<Answered>>,
) {
  const shoppingListId = serviceId(shoppingList);
  return changeStored(
    currentLists({ macAddress, shoppingList }),
    ({ payload }) => {
      // This answer is searched as the service sent it, so the converted id is compared here,
      // unlike in `changeEntry`.
      const known = payload.foodLists.find(({ id }) => String(id) === String(shoppingListId));
      if (!known) return undefined;
      // The change wins field by field: with only a new `name`, the icon and the completion stay
      // as they were read. A key that is present but undefined would overwrite as well, so callers
      // must leave out what they don't change.
      const { name, icon, completed } = { ...known, ...change };
      return { macAddress, shoppingListId, name, icon, completed: !!completed };
    },
    send,
  );
}

const storeLists = ({ payload }: Lists, { macAddress }: OfInventory) =>
  actions.storeShoppingList({ macAddress, lists: payload.foodLists });

/**
 * Marks both the inventory's key and the id of each list. The refrigerator's lists thus have a
 * place of their own and don't replace the smart inventory's, which `storeLists` puts under the
 * plain address.
 */
const storeOwnLists = ({ payload }: Lists, { macAddress }: OfInventory) =>
  actions.storeShoppingList({
    macAddress: refrigeratorKey(macAddress),
    lists: payload.foodLists.map((list) => ({ ...list, id: refrigeratorKey(list.id) })),
  });

/**
 * Passes on the address alone, as callers hand over a whole list or change.
 */
const readLists = ({ macAddress }: OfInventory) => actions.retrieveSmartStorageShoppingList({ macAddress });
const readOwnLists = ({ macAddress }: OfInventory) => actions.retrieveShoppingListRef({ macAddress });
/**
 * Sets `noLoading` whatever the change itself asked for, so rereading after a change doesn't bring
 * up the loader.
 */
const readQuietly = ({ macAddress, shoppingList }: OfList) =>
  readEntries({ macAddress, shoppingList, noLoading: true });

/** First the epics for the refrigerator's lists, then those for the smart inventory's. */
export const shoppingListEpics = [
  requestEpic('retrieveShoppingListRefEpic', {
    on: actions.retrieveShoppingListRef,
    order: 'inTurn',
    // Makes no request in the demo, where `retrieveSmartStorageShoppingListEpic` reads the
    // refrigerator's lists instead.
    call: ({ macAddress }, state) =>
      getIsDemoMode(state) ? undefined : client.retrieveShoppingListRef({ macAddress, ignoreCache: true }),
    store: storeOwnLists,
    loader: 'retrieveShoppingListRef',
    failureText: 'error in retrieveShoppingListRefEpic',
  }),

  foodChangeEpic('editShoppingListRefEpic', {
    on: actions.editShoppingListRef,
    // The refrigerator's path gets the list with its icon, as `changeList` merged it.
    call: (change) => changeList(change, client.editShoppingListRef),
    store: (_, { macAddress, shoppingListId: shoppingList }) => [
      readOwnLists({ macAddress }),
      actions.retrieveItemsDetailShoppingList({ macAddress, shoppingList }),
    ],
    inDemo: listInDemo('EDIT'),
    rereads: readOwnLists,
  }),

  foodChangeEpic('deleteShoppingListRefEpic', {
    ...deletion,
    on: actions.deleteShoppingListRef,
    call: ({ macAddress, shoppingListId }) =>
      client.deleteShoppingListRef({ macAddress, shoppingListId: serviceId(shoppingListId) }),
    store(_, list) {
      goBackFrom(list);
      return readOwnLists(list);
    },
    rereads: readOwnLists,
  }),

  /** Queued instead of 'latest', as the overview requests the entries of all lists at once. */
  requestEpic('retrieveShoppingListEntriesEpic', {
    on: [actions.retrieveItemsDetailShoppingList, actions.retrieveSmartStorageDetailShoppingList],
    order: 'inTurn',
    call(list, state) {
      if (!getIsDemoMode(state)) return entriesOf(list);
      const isKnown = selectors.getShoppingListProgress(state, list.shoppingList) === 'ready';
      // Demo lists are stored by `storeLists` with their plain ids, so this id goes to the
      // refrigerator's path without conversion.
      return isKnown ? undefined : client.retrieveDetailShoppingList(list);
    },
    store: storeEntries,
    loader: unlessQuiet,
    failureText: 'error in retrieveShoppingListEntriesEpic',
    onFailure: (_, list) => [actions.shoppingListEntriesFailed(list)],
  }),

  foodChangeEpic('checkEntriesEpic', {
    on: actions.checkEntries,
    // A read can answer more than once, with cached data first. Only the last answer counts, or
    // the check could settle for the old entries.
    call: (list) => entriesOf(list).pipe(takeLast(1)),
    store: storeEntries,
    // The store has the demo's only copy, so there is nothing to compare it with.
    inDemo: () => [],
  }),

  /** In one queue, as a change sends the whole entry: a tick meanwhile would be undone. */
  foodChangeEpic('changeEntryEpic', {
    on: [
      actions.editItemToShoppingList,
      actions.updateSmartInventoryItem,
      actions.addToEntry,
      actions.manageSmartStorageShoppingListCart,
    ],
    call(change: EntryChange, state) {
      if (!('inCart' in change)) {
        // An entry read now may not show a tick that is still unconfirmed, and sending it whole
        // would undo that tick. If something was ticked offline and then gets the quantity 3, it
        // is sent with both the 3 and `inCart: true`. A tick that counts as old is ignored.
        const tick = selectors.getUnconfirmedTicks(state)[change.shoppingListItem];
        return changeEntry(change, state, tick && !isOldTick(tick) ? tick.inCart : undefined);
      }
      const { shoppingList, shoppingListItem, inCart } = change;
      // For the refrigerator a tick is an ordinary change of the whole entry. No separate tick is
      // passed, as `withChange` already sets `inCart`.
      if (isOfRefrigerator(shoppingList)) return changeEntry(change, state);
      const sent = client.manageSmartStorageShoppingListCart({ shoppingListItem, inCart });
      // Without data, `changed` is empty in `store`: the entry isn't patched there and only the
      // rereading follows.
      return sent.pipe(map(({ status }) => ({ status, data: undefined })));
    },
    // The entry as sent is stored first, so the page can show it while the quiet read is still on
    // its way.
    store: (changed, { macAddress, shoppingList, shoppingListItem }) => [
      ...(changed
        ? [actions.shoppingListEntryEdited({ macAddress, shoppingList, shoppingListItem, data: changed.sent })]
        : []),
      readQuietly({ macAddress, shoppingList }),
    ],
    inDemo: (change, state) => entryInDemo('EDIT', change, state, (known) => withChange(known, change)),
    loader: (isLoading, change) => [
      unlessQuiet(isLoading, change),
      ...(!isLoading && 'inCart' in change ? [actions.tickAnswered(change)] : []),
    ],
    rereads: readQuietly,
  }),

  foodChangeEpic('deleteFoodItemToShoppingListEpic', {
    on: actions.deleteFoodItemToShoppingList,
    // Both ids are converted by `pathOf`, so entries of either kind of list can be deleted here.
    call: (entry) => client.deleteFoodItemShoppingList(pathOf(entry)),
    store(_, { macAddress, shoppingList, fromDetails }) {
      goBackFrom({ fromDetails });
      return readEntries({ macAddress, shoppingList });
    },
    // The page is left even if the entry isn't found and no action follows.
    inDemo(entry, state) {
      goBackFrom(entry);
      return entryInDemo('DELETE', entry, state);
    },
    loader: LIST,
    rereads: readQuietly,
  }),

  foodChangeEpic('checkShoppingListsEpic', {
    on: actions.checkShoppingLists,
    // As with the entries, an earlier answer is skipped in favour of the last.
    call: (list) => currentLists(list).pipe(takeLast(1)),
    // The place must fit the kind of list. Stored by the wrong function, the refrigerator's lists
    // would lose their marks and end up among the smart inventory's.
    store: (lists, list) => (isOfRefrigerator(list.shoppingList) ? storeOwnLists : storeLists)(lists, list),
    inDemo: () => [],
  }),

  /** The demo has only a refrigerator's lists. They are read once; from then on the store has the only copy. */
  requestEpic('retrieveSmartStorageShoppingListEpic', {
    on: actions.retrieveSmartStorageShoppingList,
    order: 'inTurn',
    call({ macAddress }, state) {
      if (!getIsDemoMode(state)) return client.retrieveSmartStorageShoppingList({ macAddress });
      const isKnown = selectors.getShoppingListsProgress(state, macAddress) === 'ready';
      // `storeLists` saves this answer under the plain address, so in the demo the refrigerator's
      // lists take the place of the smart inventory's.
      return isKnown ? undefined : client.retrieveShoppingListRef({ macAddress });
    },
    store: storeLists,
    loader: 'retrieveShoppingListRef',
    failureText: 'error in retrieveSmartStorageShoppingListEpic',
    onFailure: (_, inventory) => [actions.shoppingListsFailed(inventory)],
  }),

  foodChangeEpic('createSmartStorageShoppingList', {
    on: actions.createSmartStorageShoppingList,
    call: (list) => client.createSmartStorageShoppingList(list),
    store: (_, list) => readLists(list),
    inDemo: listInDemo('ADD'),
    rereads: readLists,
  }),

  foodChangeEpic('editSmartStorageShoppingListEpic', {
    on: actions.editSmartStorageShoppingList,
    // `changeList` merges the icon in for both kinds of lists; this request goes without it.
    call: (change) => changeList(change, ({ icon: _, ...list }) => client.editSmartStorageShoppingList(list)),
    store: (_, list) => readLists(list),
    inDemo: listInDemo('EDIT'),
    loader: LIST,
    rereads: readLists,
  }),

  foodChangeEpic('deleteSmartStorageShoppingListEpic', {
    ...deletion,
    on: actions.deleteSmartStorageShoppingList,
    // No conversion is needed, as lists of this kind keep the service's ids in the store.
    call: ({ macAddress, shoppingListId }) => client.deleteSmartStorageShoppingList({ macAddress, shoppingListId }),
    store(_, list) {
      goBackFrom(list);
      return readLists(list);
    },
    rereads: readLists,
  }),

  foodChangeEpic('addFoodItemToSmartStorageShoppingListEpic', {
    on: actions.addItemToSmartStorageShoppingList,
    // An entry for the refrigerator is sent with its cart state set to not bought, whereas the
    // smart inventory's path gets the data as it is.
    call: ({ macAddress, shoppingList, data }) =>
      isOfRefrigerator(shoppingList)
        ? client.addFoodItemToShoppingList({
            macAddress,
            shoppingList: serviceId(shoppingList),
            data: withCartState(data, false),
          })
        : client.addFoodItemToSmartStorageShoppingList({ macAddress, shoppingList, data }),
    store: (_, { macAddress, shoppingList }) => readEntries({ macAddress, shoppingList }),
    // `inCart` comes after the data, so an entry copied from a ticked one still starts unticked.
    inDemo: ({ shoppingList: listId, data }) =>
      actions.saveItemToShoppingListDemo({ data: { ...data, listId, inCart: false }, operation: 'ADD' }),
    loader: LIST,
    // Drops the entry's data and passes on only what identifies the list.
    rereads: ({ macAddress, shoppingList }) => readEntries({ macAddress, shoppingList }),
  }),

  /**
   * Entries that were ticked offline are sent when the network is back, even if their list has been closed meanwhile.
   */
  defineEpic<Action>(
    'resendTicksEpic',
    [actions.resendTicks, setDeviceIsConnected, setInternetConnectionStatus],
    'latest',
    (_, state) =>
      utilsSlice.selectors.getIsOffline(state)
        ? []
        : Object.values(selectors.getUnconfirmedTicks(state)).flatMap((tick) =>
            tick && !isOldTick(tick) ? actions.manageSmartStorageShoppingListCart(tick) : [],
          ),
  ),
];
