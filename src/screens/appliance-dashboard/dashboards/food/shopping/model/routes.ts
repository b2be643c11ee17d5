import type { NoParams } from '@/app/core/Routes';
import type { FoodListItem, ShoppingListRecord, SmartInventoryItem } from '@/services/model/records/foodRecords';
import type { OfInventory } from '../../model/inventoryKey';

type Id = SmartInventoryItem['id'];

/** How a list was reached. Without `widgetId` it belongs to the open appliance. */
export interface ListOrigin {
  widgetId?: string;
  /** From the refrigerator's own page of lists, whose entries open in `FoodItemEditor`. */
  isOfRefrigerator?: boolean;
}

declare module '@/app/core/Routes' {
  interface Routes {
    /** The smart storage, on its second tab. */
    ShoppingList: Routes['SmartStorage'];
    ShoppingListWithoutMenu: NoParams;
    ShoppingListDetail: ListOrigin & { editItem: ShoppingListRecord; search?: boolean };
    /** `itemId` is the list's id. */
    ShoppingInTheCart: ListOrigin & { itemId: string };
    /** Adds food to the open refrigerator, unless it's given an item of a food list or an entry of a shopping list. */
    FoodItemEditor: { editItem?: FoodListItem; slItem?: { listId: Id; id: Id } | null; subtitle?: string };
    InventoryAddToShoppingList: OfInventory<{ itemIds: readonly Id[] }>;
    SmartInventoryQuantitiesEditor: OfInventory<{ itemIds: readonly Id[] }>;
  }
}
