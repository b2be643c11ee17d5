import type { ShoppingListRecord, SmartInventoryItem } from '@/services/model/records/foodRecords';
import type { ActionType } from '../../model/inventoryActions';
import type { OfInventory } from '../../model/inventoryKey';

type Id = SmartInventoryItem['id'];

declare module '@/app/core/Routes' {
  interface Routes {
    SmartInventoryAddItem: Partial<OfInventory>;
    SmartInventoryEditItem: OfInventory<{
      itemId?: Id;
      /** With it, `itemId` is an entry of this shopping list. */
      editItem?: ShoppingListRecord;
      /** The entry is bought, and is told where it goes and how long it keeps. */
      fromShoppingListCartItemsValidation?: boolean;
    }>;
    SmartInventoryEditScannedItem: OfInventory<{
      itemId?: Id;
      /** In place of an item: a product whose barcode the service doesn't know. */
      unknown?: Pick<SmartInventoryItem, 'eanCode' | 'preservationType'>;
    }>;
    SmartInventoryEditPosition: OfInventory;
    /** It adds, unless it's told to remove. */
    SmartInventoryItemScan: OfInventory<{ action?: ActionType }>;
    SmartInventoryAddItems: OfInventory;
    SmartInventoryRemoveItems: OfInventory;
  }
}

declare module '@/screens/appliance-dashboard/model/routes' {
  interface DashboardParams {
    /** The shopping list to which an editor returns. */
    editItem?: ShoppingListRecord;
  }
}
