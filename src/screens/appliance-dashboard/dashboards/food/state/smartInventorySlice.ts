import type { PayloadAction } from '@reduxjs/toolkit';
import type { Progress } from '@/_shared/blocks/page-status/model/Progress';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type {
  SmartInventoryCategory,
  SmartInventoryItem,
  SmartInventoryPosition,
  SmartInventoryTag,
} from '@/services/model/records/foodRecords';
import type { EditedItem, UnstoredItem } from '../model/EditedItem';
import { NO_FILTERS, type InventoryFilters } from '../model/filters';
import { REMOVE_TYPE } from '../model/inventoryActions';
import type { OfInventory as Of } from '../model/inventoryKey';
import { FRIDGE } from '../model/places';

type Id = SmartInventoryItem['id'];
type Items = readonly SmartInventoryItem[];
/** By MAC address, or "widget". */
type ByInventory<Value> = Partial<Record<string, Value>>;

/** Only the fields to change. */
export type ItemChange = Partial<SmartInventoryItem> & Pick<SmartInventoryItem, 'id'>;

const NO_ITEMS: Items = [];

const alerts = {
  positionSaved: false,
  positionEdited: false,
  positionDeleted: false,
  itemAdded: false,
  itemRemoved: false,
  itemAddedManually: false,
  /** A request about food has failed, or nobody knows whether it has added something. */
  genericError: false as boolean | 'unconfirmed',
};

const initialState = {
  ...alerts,
  items: {} as ByInventory<Items>,
  progress: {} as ByInventory<Progress>,
  /** By the item's id: the shopping list that it has been put on, until it's out of the inventory. */
  listed: {} as Partial<Record<Id, Id>>,
  filters: {} as ByInventory<InventoryFilters>,
  tmpItem: {} as EditedItem,
  /** Which of the open editors the item belongs to. */
  tmpItemEditor: undefined as string | undefined,
  /** Scanned items that aren't stored yet. */
  scanned: {} as ByInventory<readonly UnstoredItem[]>,
  /** Items marked for removal, in the order of marking. */
  removed: NO_ITEMS,
  /** The inventory that they are in. */
  removedFrom: undefined as string | undefined,
  /** The last scanned code, if the product is unknown or no item with it is left to remove. */
  unknownBarcode: null as string | null,
  positions: [] as readonly SmartInventoryPosition[],
  customPositions: [] as readonly SmartInventoryPosition[],
  categories: [] as readonly SmartInventoryCategory[],
  tags: [] as readonly SmartInventoryTag[],
};

type State = typeof initialState;

const to = settersOf<State>();

function changeItems(state: State, macAddress: string, change: (items: Items) => Items) {
  const items = state.items[macAddress];
  if (items) state.items[macAddress] = change(items);
}

/** The food inventories of all appliances and of the widget, with the places for food. */
export const smartInventorySlice = defineSlice({
  name: 'smartInventory',
  initialState,
  persist: ['scanned'],
  reducers: {
    retrieveSmartInventoryItems(state, { payload: { macAddress } }: PayloadAction<Of>) {
      if (state.progress[macAddress] !== 'ready') state.progress[macAddress] = 'loading';
    },
    storeSmartInventoryItems(state, { payload: { macAddress, items } }: PayloadAction<Of<{ items: Items }>>) {
      state.items[macAddress] = items;
      state.progress[macAddress] = 'ready';
    },
    smartInventoryItemsFailed(state, { payload: { macAddress } }: PayloadAction<Of>) {
      state.progress[macAddress] = 'failed';
    },
    /** Shows a confirmed change at once, before the items are reloaded. */
    smartInventoryItemsRemoved(state, { payload }: PayloadAction<Of<{ itemIds: readonly Id[] }>>) {
      changeItems(state, payload.macAddress, (items) => items.filter(({ id }) => !payload.itemIds.includes(id)));
      for (const id of payload.itemIds) delete state.listed[id];
    },
    smartInventoryItemListed(state, { payload }: PayloadAction<{ itemId: Id; shoppingList: Id }>) {
      state.listed[payload.itemId] = payload.shoppingList;
    },
    smartInventoryItemsEdited(state, { payload }: PayloadAction<Of<{ quickEdit?: boolean; items: Items }>>) {
      const edited = new Map(payload.items.map((item) => [item.id, item]));
      const isGone = ({ id }: SmartInventoryItem) => payload.quickEdit && edited.get(id)?.quantity === 0;
      changeItems(state, payload.macAddress, (items) =>
        items.filter((item) => !isGone(item)).map((item) => edited.get(item.id) ?? item),
      );
    },
    setSmartInventoryFilters(state, { payload }: PayloadAction<Of<{ filters: InventoryFilters }>>) {
      state.filters[payload.macAddress] = payload.filters;
    },

    editTmpItem(state, { payload }: PayloadAction<{ editor: string; item: EditedItem }>) {
      state.tmpItemEditor = payload.editor;
      state.tmpItem = payload.item;
    },
    updateTmpItem(state, { payload }: PayloadAction<EditedItem>) {
      state.tmpItem = { ...state.tmpItem, ...payload };
    },
    /** Resets the item in the editor to the given one, or to an empty one. */
    resetTmpItem(state, { payload = {} }: PayloadAction<EditedItem | undefined>) {
      state.tmpItem = payload;
    },

    setSmartInventoryScannedItem(state, { payload }: PayloadAction<Of<{ items: readonly UnstoredItem[] }>>) {
      state.scanned[payload.macAddress] = payload.items;
    },
    /** Each packet is an item of its own, so that removing one by its barcode keeps the others. */
    addSmartInventoryScannedItem(state, { payload }: PayloadAction<Of<{ item: SmartInventoryItem }>>) {
      state.scanned[payload.macAddress] = [...(state.scanned[payload.macAddress] ?? NO_ITEMS), payload.item];
      state.unknownBarcode = null;
    },
    /** Marks the oldest item with this barcode that isn't marked yet. Those marked in another inventory are dropped. */
    markSmartInventoryRemoveItem(state, { payload }: PayloadAction<Of<{ eanCode: string }>>) {
      if (state.removedFrom !== payload.macAddress) state.removed = [];
      state.removedFrom = payload.macAddress;
      const found = state.items[payload.macAddress]?.findLast(
        ({ id, eanCode }) => eanCode === payload.eanCode && !state.removed.some((marked) => marked.id === id),
      );
      if (found) state.removed = [...state.removed, found];
      state.unknownBarcode = found ? null : payload.eanCode;
    },
    removeSmartInventoryRemoveItem(state, { payload: { id } }: PayloadAction<{ id: Id }>) {
      if (id === REMOVE_TYPE.ALL) state.removed = [];
      else if (id === REMOVE_TYPE.LAST) state.removed = state.removed.slice(0, -1);
      else state.removed = state.removed.filter((item) => item.id !== id);
    },
    setUnknownBarcode: to('unknownBarcode'),

    storeSmartInventoryAllPositions: to('positions'),
    storeSmartInventoryCustomPositions: to('customPositions'),
    storeSmartInventoryNewPosition(state, { payload }: PayloadAction<SmartInventoryPosition>) {
      // A list that was read before the answer came has it already.
      state.customPositions = [...state.customPositions.filter(({ id }) => id !== payload.id), payload];
    },
    storeSmartInventoryUpdatePosition(state, { payload }: PayloadAction<SmartInventoryPosition>) {
      state.customPositions = state.customPositions.map((known) => (known.id === payload.id ? payload : known));
    },
    /** The service moves the food in a deleted position to the fridge, in every inventory. */
    storeSmartInventoryDeletePosition(state, { payload }: PayloadAction<{ id: Id }>) {
      state.customPositions = state.customPositions.filter(({ id }) => id !== payload.id);
      for (const item of Object.values(state.items).flatMap((items = []) => items))
        if (item.preservationType === String(payload.id)) item.preservationType = FRIDGE.id;
    },

    setSmartInventoryCategories: to('categories'),
    setSmartInventoryTags: to('tags'),

    showSmartInventoryPositionSavedAlert: to('positionSaved'),
    showSmartInventoryPositionEditedAlert: to('positionEdited'),
    showSmartInventoryPositionDeletedAlert: to('positionDeleted'),
    showSmartInventoryAddItemAlert: to('itemAdded'),
    showSmartInventoryRemoveItemAlert: to('itemRemoved'),
    showSmartInventoryAddItemManuallyAlert: to('itemAddedManually'),
    setGenericErrorInventory: to('genericError'),

    /** With `quickEdit` a quantity of 0 deletes the item. */
    editSmartInventoryItems: request<Of<{ quickEdit?: boolean; items: readonly ItemChange[] }>>(),
    deleteSmartInventoryItem: request<Of<{ itemId: Id; fromDetails?: boolean }>>(),
    /** Removes the marked items. */
    removeSmartInventoryItems: request<Of>(),
    multipleInsertSmartInventoryItems: request<Of<{ items: Items }>>(),
    moveSmartInventoryItemsToShoppingList: request<Of<{ items: Items; shoppingList: Id }>>(),
    /** `inventoryId` is the position for the product. */
    sendSmartInventoryBarcode: request<Of<{ eanRecognized: string; inventoryId: Id }>>(),

    retrieveSmartInventoryAllPositions: request(),
    createSmartInventoryPosition: request<{ customName: string }>(),
    updateSmartInventoryPosition: request<{ customName: string; id: Id }>(),
    deleteSmartInventoryPosition: request<{ id: Id }>(),
    retrieveSmartInventoryCategories: request(),
    retrieveSmartInventoryTags: request(),
  },
  selectors: {
    getSmartInventoryItems: (state, macAddress: string) => state.items[macAddress] ?? NO_ITEMS,
    getListOfItem: (state, id: Id) => state.listed[id],
    hasSmartInventoryItems: (state, macAddress: string) => state.items[macAddress] !== undefined,
    getSmartInventoryProgress: (state, macAddress: string) => state.progress[macAddress] ?? 'loading',
    getSmartInventoryFilters: (state, macAddress: string) => state.filters[macAddress] ?? NO_FILTERS,
    getTmpItem: (state) => state.tmpItem,
    getTmpItemEditor: (state) => state.tmpItemEditor,
    getSmartInventoryScannedItems: (state, macAddress: string) => state.scanned[macAddress] ?? NO_ITEMS,
    getSmartInventoryRemoveItems: (state, macAddress: string) =>
      macAddress === state.removedFrom ? state.removed : NO_ITEMS,
    getUnknownBarcode: (state) => state.unknownBarcode,
    getSmartInventoryPositions: (state) => state.positions,
    getSmartInventoryCustomPositions: (state) => state.customPositions,
    getSmartInventoryCategories: (state) => state.categories,
    getSmartInventoryTags: (state) => state.tags,
    getSmartInventoryAddNewPositionAlert: (state) => state.positionSaved,
    getSmartInventoryEditPositionAlert: (state) => state.positionEdited,
    getSmartInventoryDeletePositionAlert: (state) => state.positionDeleted,
    getSmartInventoryAddItemManuallyAlert: (state) => state.itemAddedManually,
    getGenericErrorInventory: (state) => state.genericError,
  },
});
