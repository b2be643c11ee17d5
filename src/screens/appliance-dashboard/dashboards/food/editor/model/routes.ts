import type { ShoppingListRecord, SmartInventoryItem } from '@/services/model/records/foodRecords';
import type { ActionType } from '../../model/inventoryActions';
import type { OfInventory } from '../../model/inventoryKey';

type Id = SmartInventoryItem['id'];

declare module '@/app/core/Routes' {
  interface Routes {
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
  }
}

declare module '@/screens/appliance-dashboard/model/routes' {
  interface DashboardParams {
    /** The shopping list to open after an editor has closed. */
    editItem?: ShoppingListRecord;
  }
}
