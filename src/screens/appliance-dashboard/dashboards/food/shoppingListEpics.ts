import type { Action } from '@reduxjs/toolkit';
import { takeLast } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { NavigationService } from '@/app/core/NavigationService';
import { requestEpic } from '@/app/frame/requestEpic';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { httpClients } from '@/services/httpClients';
import type { Body } from '@/services/model/endpoint';
import type { ShoppingListItem, ShoppingListRecord } from '@/services/model/records/foodRecords';
import { utilsSlice } from '@/services/state/utilsSlice';
import { changeEpic, tellFailure } from './changeEpic';
import type { ShoppingListOperation } from './model/inventoryActions';
import type { OfInventory } from './model/inventoryKey';
import { isBought, isOldTick, withCartState } from './shopping/model/cart';
import { isOfRefrigerator, refrigeratorKey, serviceId } from './shopping/model/listKinds';
import { readEntries } from './shopping/readEntries';
import { shoppingListsSlice } from './state/shoppingListsSlice';

const { actions, selectors } = shoppingListsSlice;
const { getIsDemoMode } = demoSlice.selectors;
const { setDeviceIsConnected, setInternetConnectionStatus } = utilsSlice.actions;
const client = httpClients.labelInventoryMicroService;

type Id = ShoppingListRecord['id'];
type OfList = OfInventory<{ shoppingList: Id; noLoading?: boolean }>;
type EntryChange = OfList & { shoppingListItem: Id; data: ShoppingListItem };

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

/** Both kinds of lists have a path of their own for this. */
const entriesOf = ({ macAddress, shoppingList }: OfList, ignoreCache?: boolean) =>
  isOfRefrigerator(shoppingList)
    ? client.retrieveDetailShoppingList({ macAddress, shoppingList: serviceId(shoppingList), ignoreCache })
    : client.retrieveSmartStorageDetailShoppingList({ macAddress, shoppingList });

function storeEntries({ payload }: Body<{ items: ShoppingListItem[] }>, { shoppingList }: OfList, state: AppState) {
  const items = isOfRefrigerator(shoppingList) ? payload.items.map(asRefrigeratorsEntry) : payload.items;
  // Adds entries that were moved to the list before it was first loaded: in the demo only the store has them.
  const moved = getIsDemoMode(state) ? selectors.getCurrentShoppingListRef(state, shoppingList) : [];
  return actions.storeCurrentShoppingListRef({ shoppingList, items: [...items, ...moved] });
}

const listInDemo =
  (operation: ShoppingListOperation) =>
  ({ macAddress, shoppingListId: id, ...list }: OfInventory<{ shoppingListId?: Id; name?: string }>) =>
    actions.saveShoppingListDemo({ data: { ...list, id }, operation, activeApplianceId: macAddress });

function entryInDemo(
  operation: ShoppingListOperation,
  { shoppingList: listId, shoppingListItem: id }: OfList & { shoppingListItem: Id },
  change: Partial<ShoppingListItem>,
  state: AppState,
) {
  const known = selectors.getCurrentShoppingListRef(state, listId).find((entry) => entry.id === id);
  return known ? [actions.saveItemToShoppingListDemo({ data: { ...known, ...change, id, listId }, operation })] : [];
}

const deletion = {
  inDemo(list: OfInventory<{ shoppingListId: Id; fromDetails?: boolean }>) {
    goBackFrom(list);
    return listInDemo('DELETE')(list);
  },
  loader: LIST,
} as const;

const saved = [actions.setShoppingListEditItemStatus('REF.SHOPPING_LIST.SAVED')];

/** The entries of both kinds of lists are changed and deleted under the refrigerator's path. */
const pathOf = ({ macAddress, shoppingList, shoppingListItem }: OfList & { shoppingListItem: Id }) => ({
  macAddress,
  shoppingList: serviceId(shoppingList),
  shoppingListItem: serviceId(shoppingListItem),
});

function sendEntry({ data, ...entry }: EntryChange) {
  const { shoppingList: listId, shoppingListItem: id, ...path } = pathOf(entry);
  const sent = { ...data, id, listId, qty: data.qty ?? data.quantity };
  return client.editFoodItemShoppingList({ ...path, shoppingList: listId, shoppingListItem: id, data: sent });
}

const entryEdit = {
  call: sendEntry,
  store: (_: unknown, { macAddress, shoppingList, ...entry }: EntryChange) => [
    actions.shoppingListEntryEdited({ macAddress, shoppingList, ...entry }),
    ...saved,
    readEntries({ macAddress, shoppingList, noLoading: true }),
  ],
  inDemo: (entry: EntryChange, state: AppState) => [...entryInDemo('EDIT', entry, entry.data, state), ...saved],
  loader: unlessQuiet,
  onFailure: () => [...tellFailure(), actions.setShoppingListEditItemStatus('')],
};

type Lists = Body<{ foodLists: ShoppingListRecord[] }>;

const storeLists = ({ payload }: Lists, { macAddress }: OfInventory) =>
  actions.storeShoppingList({ macAddress, lists: payload.foodLists });

const storeOwnLists = ({ payload }: Lists, { macAddress }: OfInventory) =>
  actions.storeShoppingList({
    macAddress: refrigeratorKey(macAddress),
    lists: payload.foodLists.map((list) => ({ ...list, id: refrigeratorKey(list.id) })),
  });

/** First the epics for the refrigerator's lists, then those for the smart inventory's. */
export const shoppingListEpics = [
  requestEpic('retrieveShoppingListRefEpic', {
    on: actions.retrieveShoppingListRef,
    order: 'inTurn',
    call: ({ macAddress }, state) =>
      getIsDemoMode(state) ? undefined : client.retrieveShoppingListRef({ macAddress }),
    store: storeOwnLists,
    loader: 'retrieveShoppingListRef',
    failureText: 'error in retrieveShoppingListRefEpic',
  }),

  changeEpic('editShoppingListRefEpic', {
    on: actions.editShoppingListRef,
    call: (list) => client.editShoppingListRef({ ...list, shoppingListId: serviceId(list.shoppingListId) }),
    store: (_, { macAddress, shoppingListId: shoppingList }) => [
      actions.retrieveShoppingListRef({ macAddress }),
      actions.retrieveItemsDetailShoppingList({ macAddress, shoppingList }),
    ],
    inDemo: listInDemo('EDIT'),
  }),

  changeEpic('deleteShoppingListRefEpic', {
    ...deletion,
    on: actions.deleteShoppingListRef,
    call: ({ macAddress, shoppingListId }) =>
      client.deleteShoppingListRef({ macAddress, shoppingListId: serviceId(shoppingListId) }),
    store(_, list) {
      goBackFrom(list);
      return actions.retrieveShoppingListRef({ macAddress: list.macAddress });
    },
  }),

  /** Queued instead of 'latest', as the overview requests the entries of all lists at once. */
  requestEpic('retrieveShoppingListEntriesEpic', {
    on: [actions.retrieveItemsDetailShoppingList, actions.retrieveSmartStorageDetailShoppingList],
    order: 'inTurn',
    call(list, state) {
      if (!getIsDemoMode(state)) return entriesOf(list);
      const isKnown = selectors.getShoppingListProgress(state, list.shoppingList) === 'ready';
      return isKnown ? undefined : client.retrieveDetailShoppingList(list);
    },
    store: storeEntries,
    loader: unlessQuiet,
    failureText: 'error in retrieveShoppingListEntriesEpic',
    onFailure: (_, list) => [actions.shoppingListEntriesFailed(list)],
  }),

  changeEpic('checkEntriesEpic', {
    on: actions.checkEntries,
    call: (list) => entriesOf(list, true).pipe(takeLast(1)),
    store: storeEntries,
    inDemo: () => [],
  }),

  changeEpic('editFoodItemToShoppingListEpic', {
    ...entryEdit,
    on: actions.editItemToShoppingList,
  }),

  changeEpic('deleteFoodItemToShoppingListEpic', {
    on: actions.deleteFoodItemToShoppingList,
    call: (entry) => client.deleteFoodItemShoppingList(pathOf(entry)),
    store(_, { macAddress, shoppingList, fromDetails }) {
      goBackFrom({ fromDetails });
      return readEntries({ macAddress, shoppingList });
    },
    inDemo(entry, state) {
      goBackFrom(entry);
      return entryInDemo('DELETE', entry, {}, state);
    },
    loader: LIST,
  }),

  changeEpic('checkShoppingListsEpic', {
    on: actions.checkShoppingLists,
    call: ({ macAddress, shoppingList }) =>
      (isOfRefrigerator(shoppingList)
        ? client.retrieveShoppingListRef({ macAddress, ignoreCache: true })
        : client.retrieveSmartStorageShoppingList({ macAddress })
      ).pipe(takeLast(1)),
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
      return isKnown ? undefined : client.retrieveShoppingListRef({ macAddress });
    },
    store: storeLists,
    loader: 'retrieveShoppingListRef',
    failureText: 'error in retrieveSmartStorageShoppingListEpic',
    onFailure: (_, inventory) => [actions.shoppingListsFailed(inventory)],
  }),

  changeEpic('createSmartStorageShoppingList', {
    on: actions.createSmartStorageShoppingList,
    call: (list) => client.createSmartStorageShoppingList(list),
    store: (_, { macAddress }) => actions.retrieveSmartStorageShoppingList({ macAddress }),
    inDemo: listInDemo('ADD'),
    rereads: ({ macAddress }) => actions.retrieveSmartStorageShoppingList({ macAddress }),
  }),

  changeEpic('editSmartStorageShoppingListEpic', {
    on: actions.editSmartStorageShoppingList,
    call: (list) => client.editSmartStorageShoppingList(list),
    store: (_, { macAddress }) => actions.retrieveSmartStorageShoppingList({ macAddress }),
    inDemo: listInDemo('EDIT'),
    loader: LIST,
  }),

  changeEpic('deleteSmartStorageShoppingListEpic', {
    ...deletion,
    on: actions.deleteSmartStorageShoppingList,
    call: ({ macAddress, shoppingListId }) => client.deleteSmartStorageShoppingList({ macAddress, shoppingListId }),
    store(_, list) {
      goBackFrom(list);
      return actions.retrieveSmartStorageShoppingList({ macAddress: list.macAddress });
    },
  }),

  changeEpic('addFoodItemToSmartStorageShoppingListEpic', {
    on: actions.addItemToSmartStorageShoppingList,
    call: ({ macAddress, shoppingList, data }) =>
      isOfRefrigerator(shoppingList)
        ? client.addFoodItemToShoppingList({
            macAddress,
            shoppingList: serviceId(shoppingList),
            data: withCartState(data, false),
          })
        : client.addFoodItemToSmartStorageShoppingList({ macAddress, shoppingList, data }),
    store: (_, { macAddress, shoppingList }) => readEntries({ macAddress, shoppingList }),
    inDemo: ({ shoppingList: listId, data }) =>
      actions.saveItemToShoppingListDemo({ data: { ...data, listId, inCart: false }, operation: 'ADD' }),
    loader: LIST,
    rereads: ({ macAddress, shoppingList }) => readEntries({ macAddress, shoppingList }),
  }),

  changeEpic('updateSmartInventoryItemEpic', {
    ...entryEdit,
    on: actions.updateSmartInventoryItem,
  }),

  changeEpic('manageSmartStorageShoppingListCartEpic', {
    on: actions.manageSmartStorageShoppingListCart,
    call({ macAddress, shoppingList, shoppingListItem, inCart }, state) {
      if (!isOfRefrigerator(shoppingList))
        return client.manageSmartStorageShoppingListCart({ shoppingListItem, inCart });
      const entries = selectors.getCurrentShoppingListRef(state, shoppingList);
      const data = entries.find(({ id }) => id === shoppingListItem);
      return data && sendEntry({ macAddress, shoppingList, shoppingListItem, data });
    },
    store: (_, { macAddress, shoppingList }) => readEntries({ macAddress, shoppingList }),
    inDemo: (entry, state) => entryInDemo('EDIT', entry, { inCart: entry.inCart }, state),
    loader: LIST,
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
