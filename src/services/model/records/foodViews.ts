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

/** The reverse conversion. The date keeps its format. */
export const asInventoryItem = (food: FoodListItem, foodList: string | number): Omit<SmartInventoryItem, 'id'> => ({
  name: food.name,
  quantity: food.qty || 1,
  ...(food.unit && { unit: food.unit }),
  expirationDate: food.expiryDate,
  tags: food.tags?.filter((tag) => tag !== 'fromShoppingList' && tag !== 'setAsNotBought'),
  note: food.notes,
  idMacrocategoryCategory: food.foodCategoryId,
  preservationType: String(foodList),
});
