import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type {
  SmartInventoryCategory,
  SmartInventoryItem,
  SmartInventoryPosition,
} from '@/services/model/records/foodRecords';
import { REMOVE_TYPE, type ActionSmartInventory } from '../model/inventoryActions';

type Id = SmartInventoryItem['id'];
/** `macAddress` is an appliance's, or "widget" for the inventory that the home opens without one. */
type Of<More = {}> = { macAddress: string } & More;
type Items = readonly SmartInventoryItem[];

const alerts = {
  positionSaved: false,
  positionEdited: false,
  positionDeleted: false,
  itemAdded: false,
  itemRemoved: false,
  itemAddedManually: false,
  /** A request about food has failed. */
  genericError: false,
};

const initialState = {
  ...alerts,
  items: [] as Items,
  /** Scanned, and not stored yet. */
  scanned: [] as Items,
  /** Marked for removal, in that order. */
  removed: [] as Items,
  positions: [] as readonly SmartInventoryPosition[],
  customPositions: [] as readonly SmartInventoryPosition[],
  categories: [] as readonly SmartInventoryCategory[],
  categoriesGrouped: {} as Readonly<Record<string, readonly SmartInventoryCategory[]>>,
  macroCategories: [] as readonly unknown[],
  tags: [] as readonly unknown[],
  filters: {} as Readonly<Record<string, readonly { name: string; selected: boolean }[]>>,
  action: null as { type: ActionSmartInventory; id?: Id | null } | null,
};

type State = typeof initialState;

/** The field takes what comes. */
const to = settersOf<State>();

/** Food anywhere in the home, item by item, with the places where it's kept. */
export const smartInventorySlice = defineSlice({
  name: 'smartInventory',
  initialState,
  reducers: {
    storeSmartInventoryItems: to('items'),
    setSmartInventoryScannedItem: to('scanned'),
    markSmartInventoryRemoveItem(state, { payload }: PayloadAction<SmartInventoryItem>) {
      state.removed = [...state.removed, payload];
    },
    removeSmartInventoryRemoveItem(state, { payload: { id } }: PayloadAction<{ id: Id }>) {
      if (id === REMOVE_TYPE.ALL) state.removed = [];
      else if (id === REMOVE_TYPE.LAST) state.removed = state.removed.slice(0, -1);
      else state.removed = state.removed.filter((item) => item.id !== id);
    },

    storeSmartInventoryAllPositions: to('positions'),
    storeSmartInventoryCustomPositions: to('customPositions'),
    storeSmartInventoryNewPosition(state, { payload }: PayloadAction<SmartInventoryPosition>) {
      state.customPositions = [...state.customPositions, payload];
    },
    storeSmartInventoryUpdatePosition(state, { payload }: PayloadAction<SmartInventoryPosition>) {
      state.customPositions = state.customPositions.map((known) => (known.id === payload.id ? payload : known));
    },
    storeSmartInventoryDeletePosition(state, { payload }: PayloadAction<{ id: Id }>) {
      state.customPositions = state.customPositions.filter(({ id }) => id !== payload.id);
    },

    setSmartInventoryCategories: to('categories'),
    setSmartInventoryCategoriesGrouped: to('categoriesGrouped'),
    setSmartInventoryMacroCategories: to('macroCategories'),
    setSmartInventoryTags: to('tags'),
    setSmartInventoryFilters: to('filters'),
    setSmartInventoryAction: to('action'),

    showSmartInventoryPositionSavedAlert: to('positionSaved'),
    showSmartInventoryPositionEditedAlert: to('positionEdited'),
    showSmartInventoryPositionDeletedAlert: to('positionDeleted'),
    showSmartInventoryAddItemAlert: to('itemAdded'),
    showSmartInventoryRemoveItemAlert: to('itemRemoved'),
    showSmartInventoryAddItemManuallyAlert: to('itemAddedManually'),
    setGenericErrorInventory: to('genericError'),

    retrieveSmartInventoryItems: request<Of>(),
    editSmartInventoryItems: request<Of<{ quickEdit?: boolean; items: Items }>>(),
    deleteSmartInventoryItem: request<Of<{ itemId: Id; fromDetails?: boolean }>>(),
    /** Removes what is marked for it. */
    removeSmartInventoryItems: request<Of>(),
    multipleInsertSmartInventoryItems: request<Of<{ items: Items }>>(),
    /** Stores the first of the scanned items. */
    createSmartInventoryAddScannedItems: request<Of>(),
    moveSmartInventoryItemsToShoppingList: request<Of<{ items: Items; shoppingList: Id }>>(),
    /** `inventoryId` is the place where a new item goes; without one the scanned item is to be removed. */
    sendSmartInventoryBarcode: request<{ eanRecognized: string; inventoryId?: Id }>(),

    retrieveSmartInventoryAllPositions: request(),
    createSmartInventoryPosition: request<{ customName: string }>(),
    updateSmartInventoryPosition: request<{ customName: string; id: Id }>(),
    deleteSmartInventoryPosition: request<{ id: Id }>(),
    retrieveSmartInventoryCategories: request(),
    retrieveSmartInventoryMacroCategories: request(),
    retrieveSmartInventoryTags: request(),
  },
  selectors: {
    getSmartInventoryItems: (state) => state.items,
    getSmartInventoryScannedItems: (state) => state.scanned,
    getSmartInventoryRemoveItems: (state) => state.removed,
    getSmartInventoryPositions: (state) => state.positions,
    getSmartInventoryCustomPositions: (state) => state.customPositions,
    getSmartInventoryCategories: (state) => state.categories,
    getSmartInventoryCategoriesGrouped: (state) => state.categoriesGrouped,
    getSmartInventoryMacroCategories: (state) => state.macroCategories,
    getSmartInventoryTags: (state) => state.tags,
    getSmartInventoryFilters: (state) => state.filters,
    getSmartInventoryAction: (state) => state.action,
    getSmartInventoryAddNewPositionAlert: (state) => state.positionSaved,
    getSmartInventoryEditPositionAlert: (state) => state.positionEdited,
    getSmartInventoryDeletePositionAlert: (state) => state.positionDeleted,
    getSmartInventoryAddItemAlert: (state) => state.itemAdded,
    getSmartInventoryRemoveItemAlert: (state) => state.itemRemoved,
    getSmartInventoryAddItemManuallyAlert: (state) => state.itemAddedManually,
    getGenericErrorInventory: (state) => state.genericError,
  },
});
