import type { NoParams } from '@/app/core/Routes';
import type { ShoppingListRecord, SmartInventoryItem } from '@/services/model/records/foodRecords';
import type { OfInventory } from '../../model/inventoryKey';

type Id = SmartInventoryItem['id'];

/** Where a list was opened from. Without `widgetId` it belongs to the active appliance. */
export interface ListOrigin {
  widgetId?: string;
  /** Opened from the refrigerator's own page of lists, so entries open in `FoodItemEditor`. */
  isOfRefrigerator?: boolean;
}

declare module '@/app/core/Routes' {
  interface Routes {
    /** The smart storage with its second tab selected. */
    ShoppingList: Routes['SmartStorage'];
    ShoppingListWithoutMenu: NoParams;
    ShoppingListDetail: ListOrigin & { editItem: ShoppingListRecord; search?: boolean };
    /** `itemId` is the list's id. */
    ShoppingInTheCart: ListOrigin & { itemId: string };
    /** Adds food to the active refrigerator, or edits the given entry of a shopping list. */
    FoodItemEditor: { slItem?: { listId: Id; id: Id } | null; subtitle?: string };
    InventoryAddToShoppingList: OfInventory<{ itemIds: readonly Id[] }>;
    SmartInventoryQuantitiesEditor: OfInventory<{ itemIds: readonly Id[] }>;
  }
}
