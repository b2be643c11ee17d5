import type { NoParams } from '@/app/core/Routes';
import type { ShoppingListRecord } from '@/services/model/records/foodRecords';
import type { initialTabViewSmartStorage } from './initialTabViewSmartStorage';
import type { OfInventory } from './inventoryKey';

interface StorageParams {
  initialTab?: initialTabViewSmartStorage;
  editItem?: ShoppingListRecord;
}

declare module '@/app/core/Routes' {
  interface Routes {
    /** For the active appliance. */
    SmartStorage: StorageParams;
    SmartInventory: NoParams;
    /** Without an appliance. */
    SmartInventoryWidget: StorageParams & { widgetId?: unknown };
    HubSmartInventoryWidget: StorageParams & { widgetId?: unknown };

    SmartInventoryFilters: OfInventory;
    /** Both store the selection in the item that is being edited. */
    SmartInventoryItemCategory: NoParams;
    SmartInventoryItemType: Partial<OfInventory>;
  }
}
