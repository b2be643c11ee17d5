import type { ShoppingListItem, SmartInventoryItem } from '@/services/model/records/foodRecords';

/** Converts an entry of a shopping list to the item type that the form uses. */
export const entryAsItem = (entry: ShoppingListItem): SmartInventoryItem => ({
  id: entry.id ?? '',
  name: entry.name,
  idMacrocategoryCategory: entry.categoryId ?? entry.category,
  quantity: entry.quantity ?? entry.qty ?? 1,
  unit: entry.unit,
  preservationType: entry.preservationType,
  expirationDate: entry.expirationDate,
  note: entry.notes,
  tags: entry.tags,
});

/** The request and the response have different names for category and quantity, so both are set. */
export const itemAsEntry = (item: SmartInventoryItem, entry: ShoppingListItem): ShoppingListItem => ({
  ...entry,
  name: item.name,
  foodItemId: item.name === entry.name ? entry.foodItemId : null,
  category: item.idMacrocategoryCategory,
  categoryId: item.idMacrocategoryCategory,
  qty: item.quantity,
  quantity: item.quantity,
  unit: item.unit,
  preservationType: item.preservationType,
  expirationDate: item.expirationDate,
  notes: item.note,
  tags: item.tags,
});
