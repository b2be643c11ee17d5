import type { FoodListItem, SmartInventoryItem } from './foodRecords';

/** An item of the inventory as a refrigerator's food lists have it. */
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

/** The other way round. Its date is left as it came. */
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
