import type { FoodListItem, SmartInventoryItem } from './foodRecords';

/** Converts an item of the smart inventory to the format of a refrigerator's food lists. */
export const asFoodListItem = (item: SmartInventoryItem): FoodListItem => ({
  id: item.id,
  name: item.name,
  qty: item.quantity,
  expiryDate: item.expirationDate?.replaceAll('/', '-'),
  tags: item.tags,
  notes: item.note,
  foodCategoryId: item.idMacrocategoryCategory,
  listId: item.preservationType,
});
