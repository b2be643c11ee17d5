import type { ShoppingListItem, SmartInventoryItem } from '@/services/model/records/foodRecords';

/** An entry of a shopping list, in the words of the item form. */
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

/** The service takes category and quantity under other names than it returns them, so both are written. */
export const itemAsEntry = (item: SmartInventoryItem, entry: ShoppingListItem): ShoppingListItem => ({
  ...entry,
  name: item.name,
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
