/*
 * Describes the food subsystem to the app: an epic, the state logic and the screens with their
 * headers and the subject each one depends on. Screens, headers and logic sit behind dynamic
 * imports inside functions, so registering them loads none of their code. Fragments that several
 * screens share are defined once at the top. The epic is the exception: it is defined here, so it
 * can react before the logic has been loaded.
 */
import { defineEpic } from '@/app/core/defineEpic';
import { STORED_KEY, type StoredState } from '@/app/core/persistedState';
import type { Subsystem } from '@/app/core/Subsystem';
import { sessionSlice } from '@/app/frame/state/sessionSlice';

/**
 * Two screens come from this module, and each loader below picks its own export. Repeated calls
 * get the same module, as imports are cached.
 */
const storage = () => import('./SmartStorageScreen');
const ofAppliance = {
  load: async () => (await storage()).SmartStorageScreen,
  subject: { activeAppliance: true },
} as const;
const ofWidget = { load: async () => (await storage()).SmartInventoryWidgetScreen };
/**
 * For screens that work on one inventory, which they find by the macAddress in their params.
 */
const ofInventory = { params: { macAddress: 'string' } } as const;
const addItemsHeader = async () => (await import('./foodHeaders')).addInventoryItems;
const shoppingHeaders = () => import('./shopping/shoppingHeaders');
/**
 * The ids are an array, and the typeof of an array is 'object'.
 */
const ofChosenItems = { params: { macAddress: 'string', itemIds: 'object' } } as const;
/**
 * True without a widgetId, when a list belongs to the active appliance. Lists opened from a widget
 * bring their own origin and must not depend on an active appliance.
 */
const unlessWidget = (_: unknown, { widgetId }: { widgetId?: unknown }) => !widgetId;

/**
 * Shared by both locator screens; the one for the refrigerator adds the active appliance as its
 * subject.
 */
const locator = {
  load: async () => (await import('./locator/FoodLocatorScreen')).FoodLocator,
  header: async () => (await import('@/screens/home/widgetHeaders')).foodLocator,
};

/** Ticks may be waiting for the network since before a restart. The type is written out, as their slice loads late. */
const resendStoredTicks = defineEpic('resendStoredTicks', sessionSlice.actions.homeShown, 'latest', (_, state) => {
  // Read from the persisted state, because the slice that owns the ticks may not be loaded yet.
  // The state is undefined if nothing has been stored.
  const stored = state[STORED_KEY] as StoredState | undefined;
  // One stored tick is enough to emit the action, and a single action covers them all. With no
  // ticks the empty list emits nothing. The text has to stay equal to the action type of the
  // shoppingLists slice.
  return Object.keys(stored?.shoppingLists?.ticks ?? {}).length > 0 ? [{ type: 'shoppingLists/RESEND_TICKS' }] : [];
});

/**
 * The slices are listed by name, so they can be read without running the import of the logic. A
 * screen without a subject has no required params: SmartInventoryAddItem and
 * SmartInventoryItemType may be opened without an inventory, and SmartInventoryItemCategory takes
 * no params.
 */
export const food: Subsystem = {
  name: 'food',
  epics: [resendStoredTicks],
  logic: {
    slices: ['foodCount', 'foodLists', 'shoppingLists', 'smartInventory'],
    load: async () => (await import('./logic')).logic,
  },
  screens: {
    FoodLocatorRefrigerator: { ...locator, subject: { activeAppliance: true } },
    HubFoodLocator: locator,

    SmartStorage: ofAppliance,
    SmartInventory: ofAppliance,
    SmartInventoryWidget: ofWidget,
    HubSmartInventoryWidget: ofWidget,

    ShoppingList: ofAppliance,
    ShoppingListWithoutMenu: {
      load: async () => (await import('./shopping/lists/ShoppingListWithoutMenuScreen')).ShoppingListWithoutMenuScreen,
      subject: { activeAppliance: true },
    },
    ShoppingListDetail: {
      load: async () => (await import('./shopping/detail/ShoppingListDetailScreen')).ShoppingListDetailScreen,
      // The header comes from a separate module, so it can load without the screen.
      header: async () => (await shoppingHeaders()).shoppingListDetail,
      subject: { activeAppliance: unlessWidget, params: { editItem: 'object' } },
    },
    ShoppingInTheCart: {
      load: async () => (await import('./shopping/cart/ShoppingInTheCartScreen')).ShoppingInTheCartScreen,
      subject: { activeAppliance: unlessWidget, params: { itemId: 'string' } },
    },
    FoodItemEditor: {
      load: async () => (await import('./shopping/item-editor/FoodItemEditorScreen')).FoodItemEditorScreen,
      header: async () => (await shoppingHeaders()).foodItemEditor,
      subject: { activeAppliance: true },
    },
    InventoryAddToShoppingList: {
      load: async () =>
        (await import('./shopping/from-inventory/InventoryAddToShoppingListScreen')).InventoryAddToShoppingListScreen,
      subject: ofChosenItems,
    },
    SmartInventoryQuantitiesEditor: {
      load: async () =>
        (await import('./shopping/from-inventory/SmartInventoryQuantitiesEditorScreen'))
          .SmartInventoryQuantitiesEditorScreen,
      subject: ofChosenItems,
    },

    SmartInventoryAddItem: {
      load: async () => (await import('./editor/SmartInventoryAddItem')).SmartInventoryAddItem,
      header: addItemsHeader,
    },
    SmartInventoryEditItem: {
      load: async () => (await import('./editor/SmartInventoryEditItem')).SmartInventoryEditItem,
      subject: ofInventory,
    },
    SmartInventoryEditScannedItem: {
      load: async () => (await import('./editor/SmartInventoryEditScannedItem')).SmartInventoryEditScannedItem,
      subject: ofInventory,
    },
    SmartInventoryEditPosition: {
      load: async () => (await import('./places/SmartInventoryEditPosition')).SmartInventoryEditPosition,
      subject: ofInventory,
    },
    SmartInventoryItemScan: {
      load: async () => (await import('./scan/SmartInventoryItemScan')).SmartInventoryItemScan,
      subject: ofInventory,
    },
    SmartInventoryAddItems: {
      load: async () => (await import('./scan/SmartInventoryAddItems')).SmartInventoryAddItems,
      header: addItemsHeader,
      subject: ofInventory,
    },
    SmartInventoryRemoveItems: {
      load: async () => (await import('./scan/SmartInventoryRemoveItems')).SmartInventoryRemoveItems,
      subject: ofInventory,
    },

    SmartInventoryFilters: {
      load: async () => (await import('./inventory/filters/SmartInventoryFiltersScreen')).SmartInventoryFiltersScreen,
      subject: { params: { macAddress: 'string' } },
    },
    SmartInventoryItemCategory: {
      load: async () =>
        (await import('./inventory/pickers/SmartInventoryItemCategoryScreen')).SmartInventoryItemCategoryScreen,
    },
    SmartInventoryItemType: {
      load: async () => (await import('./inventory/pickers/SmartInventoryItemTypeScreen')).SmartInventoryItemTypeScreen,
    },
  },
};
