import type { PayloadAction } from '@reduxjs/toolkit';
import type { Progress } from '@/_shared/blocks/page-status/model/Progress';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { ShoppingListItem, ShoppingListRecord } from '@/services/model/records/foodRecords';
import type { EntryChanges } from '../editor/model/entries';
import type { ShoppingListOperation } from '../model/inventoryActions';
import { WIDGET, type OfInventory as Of } from '../model/inventoryKey';
import { nextFreeId } from '../model/nextFreeId';
import { isInCart, isOldTick, withCartState } from '../shopping/model/cart';
import type { CheckedItem } from '../shopping/model/groceries';
import { isOfRefrigerator, refrigeratorKey } from '../shopping/model/listKinds';
import type { toastType } from '../shopping/model/toastType';

type Id = ShoppingListRecord['id'];
type Lists = readonly ShoppingListRecord[];
type Entries = readonly ShoppingListItem[];
type OfList<More = {}> = Of<{ shoppingList: Id; noLoading?: boolean } & More>;
type OfItem<More = {}> = OfList<{ shoppingListItem: Id; fromDetails?: boolean } & More>;
type Tick = OfItem<{ inCart: boolean }>;
/** What is left out stays as the service has it by then. */
export type ListChange = Of<{ shoppingListId: Id } & Partial<Omit<ShoppingListRecord, 'id'>>>;
/** Without `activeApplianceId` it's for the widget's inventory. */
type Changed<Record> = PayloadAction<{ data: Record; operation: ShoppingListOperation; activeApplianceId?: string }>;

const NONE = [] as const;

const initialState = {
  /** By MAC address, or "widget"; a refrigerator's own lists by `refrigeratorKey`. */
  lists: {} as Partial<Record<string, Lists>>,
  listsProgress: {} as Partial<Record<string, Progress>>,
  /** By the list's id. */
  entries: {} as Partial<Record<Id, Entries>>,
  entriesProgress: {} as Partial<Record<Id, Progress>>,
  /** By the entry's id: local ticks that override the response until the service returns the same value. */
  ticks: {} as Partial<Record<Id, Tick & { at?: number }>>,
  /** By the entry's id: how many of its ticks are on their way to the service. */
  ticksUnderWay: {} as Partial<Record<Id, number>>,
  /** Entries that are already in the inventory although their list isn't completed yet. A retry skips them. */
  putAway: [] as readonly Id[],
  /** By the entry's id: what the person has set for a bought entry, until it's put away. */
  checked: {} as Partial<Record<Id, CheckedItem>>,
  /** The toast that the next focused screen shows. */
  lastAction: null as toastType | null,
};

type State = typeof initialState;

const to = settersOf<State>();

/** Adds, replaces or removes the record in the list. */
function changed<Item extends { id?: Id }>(list: readonly Item[], data: Item, operation: ShoppingListOperation) {
  if (operation === 'ADD') return [...list, data];
  if (operation === 'DELETE') return list.filter(({ id }) => id !== data.id);
  return list.map((item) => (item.id === data.id ? { ...item, ...data } : item));
}

const everything = <Item>(lists: Partial<Record<Id, readonly Item[]>>) =>
  Object.values(lists).flatMap((list = []) => list);

function askForLists(state: State, { payload: { macAddress } }: PayloadAction<Of>) {
  if (state.listsProgress[macAddress] === 'failed') delete state.listsProgress[macAddress];
}

function askForEntries(state: State, { payload: { shoppingList } }: PayloadAction<OfList>) {
  if (state.entriesProgress[shoppingList] === 'failed') delete state.entriesProgress[shoppingList];
}

function saveEntry(state: State, data: ShoppingListItem, operation: ShoppingListOperation) {
  if (data.listId === undefined) return;
  const { category: categoryId = data.categoryId, qty: quantity = data.quantity, ...rest } = data;
  const id = operation === 'ADD' ? nextFreeId(everything(state.entries)) : data.id;
  const entry = withTick(state, { ...rest, id, categoryId, quantity });
  state.entries[data.listId] = changed(state.entries[data.listId] ?? [], entry, operation);
}

function tick(state: State, { payload }: PayloadAction<Tick>) {
  const { shoppingList, shoppingListItem: id, inCart } = payload;
  const before = state.ticks[id];
  const isSentAgain = before?.inCart === inCart;
  state.ticks[id] = { ...payload, at: isSentAgain ? before.at : Date.now() };
  state.entries[shoppingList] = state.entries[shoppingList]?.map((entry) =>
    entry.id === id ? withCartState(entry, inCart) : entry,
  );
}

function withTick(state: State, entry: ShoppingListItem) {
  const { id = '' } = entry;
  const ticked = state.ticks[id];
  if (ticked && ticked.inCart !== Boolean(entry.inCart) && !isOldTick(ticked))
    return withCartState(entry, ticked.inCart);
  // An undone tick equals what the service had before, but the tick itself may still reach it.
  if ((state.ticksUnderWay[id] ?? 0) <= 1) delete state.ticks[id];
  return withCartState(entry);
}

const inventoryOf = ({ macAddress, shoppingList }: Tick) =>
  isOfRefrigerator(shoppingList) ? refrigeratorKey(macAddress) : macAddress;

/** Drops the ticks of what has been deleted meanwhile. */
function keepTicks(state: State, isThere: (tick: Tick & { at?: number }) => boolean) {
  for (const [id, ticked] of Object.entries(state.ticks)) if (ticked && !isThere(ticked)) delete state.ticks[id];
}

/** A completed list is repeated sooner or later, maybe on another phone. What's bought then is to be put away anew. */
function forgetPutAway(state: State) {
  const completed = everything(state.lists).flatMap(({ id, completed: isOver }) => (isOver && state.entries[id]) || []);
  state.putAway = state.putAway.filter((put) => !completed.some(({ id }) => id === put));
}

/** The shopping lists of the refrigerators, and of the inventory without an appliance. */
export const shoppingListsSlice = defineSlice({
  name: 'shoppingLists',
  initialState,
  // Phones often close the app between two shelves, and a shop may have no reception.
  persist: ['ticks', 'putAway'],
  reducers: {
    storeShoppingList(state, { payload: { macAddress, lists } }: PayloadAction<Of<{ lists: Lists }>>) {
      state.lists[macAddress] = lists;
      state.listsProgress[macAddress] = 'ready';
      forgetPutAway(state);
      keepTicks(
        state,
        (ticked) => inventoryOf(ticked) !== macAddress || lists.some(({ id }) => id === ticked.shoppingList),
      );
    },
    shoppingListsFailed(state, { payload: { macAddress } }: PayloadAction<Of>) {
      state.listsProgress[macAddress] = 'failed';
    },
    storeCurrentShoppingListRef(
      state,
      { payload: { shoppingList, items } }: PayloadAction<{ shoppingList: Id; items: Entries }>,
    ) {
      const entries = items.map((entry) => withTick(state, entry));
      state.entries[shoppingList] = entries;
      // The list has been repeated, so they are to be bought again.
      state.putAway = state.putAway.filter((put) => !entries.some((entry) => entry.id === put && !isInCart(entry)));
      forgetPutAway(state);
      state.entriesProgress[shoppingList] = 'ready';
      keepTicks(
        state,
        (ticked) => ticked.shoppingList !== shoppingList || items.some(({ id }) => id === ticked.shoppingListItem),
      );
    },
    shoppingListEntriesFailed(state, { payload: { shoppingList } }: PayloadAction<{ shoppingList: Id }>) {
      state.entriesProgress[shoppingList] = 'failed';
    },

    /** Changes a list in the store, as the demo has no service for it. New lists get the next free id. */
    saveShoppingListDemo(state, { payload }: Changed<Partial<ShoppingListRecord>>) {
      const { data, operation, activeApplianceId = WIDGET } = payload;
      const lists = state.lists[activeApplianceId] ?? [];
      const id = operation === 'ADD' ? nextFreeId(everything(state.lists)) : data.id;
      if (id === undefined) return;
      const known = lists.find((list) => list.id === id);
      state.lists[activeApplianceId] = changed(lists, { name: '', ...known, ...data, id }, operation);
      if (operation === 'EDIT') return;
      state.entries[id] = [];
      state.entriesProgress[id] = 'ready';
    },
    /** `listId` is the id of the entry's list. */
    saveItemToShoppingListDemo(state, { payload: { data, operation } }: Changed<ShoppingListItem>) {
      saveEntry(state, data, operation);
    },
    /** Shows a confirmed change at once, before the entries are reloaded. */
    shoppingListEntryEdited(state, { payload }: PayloadAction<OfItem<{ data: ShoppingListItem }>>) {
      saveEntry(state, { ...payload.data, id: payload.shoppingListItem, listId: payload.shoppingList }, 'EDIT');
    },
    /** The service keeps neither a place nor an expiry date for an entry. */
    checkEntry(state, { payload: { id, ...changes } }: PayloadAction<CheckedItem & { id: Id }>) {
      state.checked[id] = { ...state.checked[id], ...changes };
    },
    storeLastActions: to('lastAction'),
    entriesPutAway(state, { payload }: PayloadAction<readonly Id[]>) {
      state.putAway = [...state.putAway, ...payload];
    },
    shoppingListCompleted(state, { payload: listId }: PayloadAction<Id>) {
      state.putAway = state.putAway.filter((id) => !state.entries[listId]?.some((entry) => entry.id === id));
      for (const { id = '' } of state.entries[listId] ?? []) delete state.checked[id];
    },

    /** Reads the lists of this list's kind from the service, whatever is cached. */
    checkShoppingLists: request<OfList>(),
    /** The same for this list's entries. */
    checkEntries: request<OfList>(),
    retrieveShoppingListRef: request<Of>(),
    editShoppingListRef: request<ListChange>(),
    deleteShoppingListRef: request<Of<{ shoppingListId: Id; fromDetails?: boolean; data: ShoppingListRecord }>>(),
    retrieveItemsDetailShoppingList: askForEntries,
    editItemToShoppingList: request<OfItem<{ data: EntryChanges }>>(),
    deleteFoodItemToShoppingList: request<OfItem>(),

    retrieveSmartStorageShoppingList: askForLists,
    createSmartStorageShoppingList: request<Of<{ name: string }>>(),
    editSmartStorageShoppingList: request<ListChange>(),
    deleteSmartStorageShoppingList:
      request<Of<{ shoppingListId: Id; fromDetails?: boolean; data: ShoppingListRecord }>>(),
    retrieveSmartStorageDetailShoppingList: askForEntries,
    addItemToSmartStorageShoppingList: request<OfList<{ data: ShoppingListItem }>>(),
    updateSmartInventoryItem: request<OfItem<{ data: EntryChanges }>>(),
    /** Adds to the quantity that the entry has by then. */
    addToEntry: request<OfItem<{ more: number }>>(),
    manageSmartStorageShoppingListCart(state, action: PayloadAction<Tick>) {
      tick(state, action);
      const { shoppingListItem: id } = action.payload;
      state.ticksUnderWay[id] = (state.ticksUnderWay[id] ?? 0) + 1;
    },
    /** Its request has ended, maybe without an answer. */
    tickAnswered(state, { payload: { shoppingListItem: id } }: PayloadAction<OfItem>) {
      state.ticksUnderWay[id] = (state.ticksUnderWay[id] ?? 1) - 1;
    },
    /** Ticks an entry without a request, while offline. */
    tickOffline: tick,
    /** Those that are too old to be sent would only load all this again at each start. */
    resendTicks: (state) => keepTicks(state, (ticked) => !isOldTick(ticked)),
  },
  selectors: {
    getShoppingLists: (state, macAddress: string): Lists => state.lists[macAddress] ?? NONE,
    getShoppingListsProgress: (state, macAddress: string) => state.listsProgress[macAddress] ?? 'loading',
    getCurrentShoppingListRef: (state, shoppingList: Id): Entries => state.entries[shoppingList] ?? NONE,
    getShoppingListProgress: (state, shoppingList: Id) => state.entriesProgress[shoppingList] ?? 'loading',
    getShoppingListEntries: (state) => state.entries,
    getUnconfirmedTicks: (state) => state.ticks,
    getEntriesPutAway: (state) => state.putAway,
    getCheckedEntries: (state) => state.checked,
    getLastAction: (state) => state.lastAction,
  },
});
