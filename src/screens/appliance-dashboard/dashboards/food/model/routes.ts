import type { NoParams } from '@/app/core/Routes';
import type { WidgetParams } from '@/screens/home/model/WidgetParams';
import type { ShoppingListRecord, SmartInventoryItem } from '@/services/model/records/foodRecords';
import type { initialTabViewSmartStorage } from './initialTabViewSmartStorage';
import type { ActionType } from './inventoryActions';
import type { OfInventory } from './inventoryKey';

type Id = SmartInventoryItem['id'];

interface StorageParams {
  initialTab?: initialTabViewSmartStorage;
  editItem?: ShoppingListRecord;
}

interface FoodLocatorParams extends WidgetParams {
  /** Set by the header's info button. */
  openInfo?: boolean;
  hideInfoButton?: boolean;
}

/** Where a list was opened from. Without `widgetId` it belongs to the active appliance. */
export interface ListOrigin {
  widgetId?: string;
  /** Opened from the refrigerator's own page of lists, so entries open in `FoodItemEditor`. */
  isOfRefrigerator?: boolean;
}

declare module '@/app/core/Routes' {
  interface Routes {
    FoodLocatorRefrigerator: FoodLocatorParams;
    HubFoodLocator: FoodLocatorParams;

    /** For the active appliance. */
    SmartStorage: StorageParams;
    SmartInventory: NoParams;
    /** Without an appliance. */
    SmartInventoryWidget: StorageParams & WidgetParams;
    HubSmartInventoryWidget: StorageParams & WidgetParams;

    /** The smart storage with its second tab selected. */
    ShoppingList: StorageParams;
    ShoppingListWithoutMenu: NoParams;
    ShoppingListDetail: ListOrigin & { editItem: ShoppingListRecord; search?: boolean };
    /** `itemId` is the list's id. */
    ShoppingInTheCart: ListOrigin & { itemId: string };
    /** Adds food to the active refrigerator, or edits the given entry of a shopping list. */
    FoodItemEditor: { slItem?: { listId: Id; id: Id } | null; subtitle?: string };
    InventoryAddToShoppingList: OfInventory<{ itemIds: readonly Id[] }>;
    SmartInventoryQuantitiesEditor: OfInventory<{ itemIds: readonly Id[] }>;

    SmartInventoryAddItem: Partial<OfInventory>;
    SmartInventoryEditItem: OfInventory<{
      itemId?: Id;
      /** If set, `itemId` is an entry of this shopping list. */
      editItem?: ShoppingListRecord;
      /** The entry has been bought, and gets its place and expiry date here. */
      fromShoppingListCartItemsValidation?: boolean;
    }>;
    SmartInventoryEditScannedItem: OfInventory<{
      itemId?: Id;
      /** Set instead of an item, for a product whose barcode the service doesn't know. */
      unknown?: Pick<SmartInventoryItem, 'eanCode' | 'preservationType'>;
    }>;
    SmartInventoryEditPosition: OfInventory;
    /** The default is to add items. */
    SmartInventoryItemScan: OfInventory<{ action?: ActionType }>;
    SmartInventoryAddItems: OfInventory;
    SmartInventoryRemoveItems: OfInventory;

    SmartInventoryFilters: OfInventory;
    /** Both store the selection in the item that is being edited. */
    SmartInventoryItemCategory: NoParams;
    SmartInventoryItemType: Partial<OfInventory>;
  }
}

declare module '@/screens/appliance-dashboard/model/routes' {
  interface DashboardParams {
    /** The shopping list to open after an editor has closed. */
    editItem?: ShoppingListRecord;
  }
}
