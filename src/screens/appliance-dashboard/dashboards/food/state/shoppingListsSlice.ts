import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request } from '@/app/core/defineSlice';
import type { ShoppingListItem, ShoppingListRecord } from '@/services/model/records/foodRecords';
import type { ShoppingListOperation } from '../model/inventoryActions';

type Id = ShoppingListRecord['id'];
/** `macAddress` is a refrigerator's, or "widget" for the inventory that the home opens without one. */
type Of<More = {}> = { macAddress: string } & More;
type OfList<More = {}> = Of<{ shoppingList: Id; noLoading?: boolean } & More>;
type OfItem<More = {}> = OfList<{ shoppingListItem: Id; fromDetails?: boolean } & More>;
type Changed<Record> = PayloadAction<{ data: Record; operation: ShoppingListOperation; activeApplianceId?: string }>;

interface ShoppingListsState {
  /** Of the inventory that is open. */
  lists: readonly ShoppingListRecord[];
  /** Of the list that is open. */
  entries: readonly ShoppingListItem[];
  lastAdded: ShoppingListItem | null;
  lastDeleted: ShoppingListRecord | null;
  /** The entry that is being edited. */
  edited: Partial<ShoppingListItem>;
  /** How that goes, as a text key; empty when there is nothing to tell. */
  editStatus: string;
}

const initialState: ShoppingListsState = {
  lists: [],
  entries: [],
  lastAdded: null,
  lastDeleted: null,
  edited: {},
  editStatus: '',
};

/** The list with the record added, in the place of the one with its id, or without it. */
function changed<Item extends { id?: Id }>(list: readonly Item[], data: Item, operation: ShoppingListOperation) {
  if (operation === 'ADD') return [...list, data];
  if (operation === 'DELETE') return list.filter(({ id }) => id !== data.id);
  return list.map((item) => (item.id === data.id ? { ...item, ...data } : item));
}

/** The shopping lists of a refrigerator, or of the smart inventory. */
export const shoppingListsSlice = defineSlice({
  name: 'shoppingLists',
  initialState,
  reducers: {
    storeShoppingList(state, { payload }: PayloadAction<readonly ShoppingListRecord[]>) {
      state.lists = payload;
    },
    storeCurrentShoppingListRef(state, { payload }: PayloadAction<readonly ShoppingListItem[]>) {
      state.entries = payload;
    },
    storeLastItemAddedInShoppingList(state, { payload }: PayloadAction<ShoppingListItem | null>) {
      state.lastAdded = payload;
    },
    storeLastItemDeletedInShoppingList(state, { payload }: PayloadAction<ShoppingListRecord | null>) {
      state.lastDeleted = payload;
    },
    storeShoppingListTempFoodItem(state, { payload }: PayloadAction<Partial<ShoppingListItem>>) {
      state.edited = payload;
    },
    setShoppingListEditItemStatus(state, { payload }: PayloadAction<string>) {
      state.editStatus = payload;
    },
    /** The demo has no service that would keep it. */
    saveShoppingListDemo(state, { payload }: Changed<ShoppingListRecord>) {
      state.lists = changed(state.lists, payload.data, payload.operation);
    },
    saveItemToShoppingListDemo(state, { payload }: Changed<ShoppingListItem>) {
      state.entries = changed(state.entries, payload.data, payload.operation);
    },

    retrieveShoppingListRef: request<Of>(),
    createShoppingListRef: request<Of<{ name: string; icon?: string | null }>>(),
    editShoppingListRef: request<Of<{ shoppingListId: Id; name: string; icon?: string | null; completed?: boolean }>>(),
    deleteShoppingListRef: request<Of<{ shoppingListId: Id; fromDetails?: boolean; data: ShoppingListRecord }>>(),
    retrieveItemsDetailShoppingList: request<OfList>(),
    editItemToShoppingList(state, _: PayloadAction<OfItem<{ data: ShoppingListItem }>>) {
      state.editStatus = 'REF.SHOPPING_LIST.SAVING';
    },
    deleteFoodItemToShoppingList: request<OfItem>(),

    retrieveSmartStorageShoppingList: request<Of>(),
    createSmartStorageShoppingList: request<Of<{ name: string }>>(),
    retrieveSmartStorageDetailShoppingList: request<OfList>(),
    addItemToSmartStorageShoppingList: request<OfList<{ data: ShoppingListItem }>>(),
    manageSmartStorageShoppingListCart: request<OfItem<{ inCart: boolean }>>(),
  },
  selectors: {
    getShoppingLists: (state) => state.lists,
    getCurrentShoppingListRef: (state) => state.entries,
    getLastItemAddedInShoppingList: (state) => state.lastAdded,
    getLastItemDeletedInShoppingList: (state) => state.lastDeleted,
    getShoppingListTempFoodItem: (state) => state.edited,
    getShoppingListEditItemStatus: (state) => state.editStatus,
  },
});
