import type {
  FoodCatalogueItem,
  FoodList,
  ShoppingListItem,
  SmartInventoryItem,
} from '@/services/model/records/foodRecords';
import { proposedDate } from '../../inventory/model/prefill';
import { isDefaultTag } from '../../model/DefaultTag';
import { FRIDGE, type Place } from '../../model/places';
import { findFood } from './searchFoods';

/** What a person has set for a bought entry. */
export type CheckedItem = Partial<Omit<SmartInventoryItem, 'id'>>;

export interface Kitchen {
  places: readonly Place[];
  foodLists: readonly FoodList[];
  catalogue: readonly FoodCatalogueItem[];
}

export const ownTags = ({ tags = [] }: { tags?: readonly string[] }) => tags.filter((tag) => !isDefaultTag(tag));

/** The wanted place, else the food's usual one, if the inventory has it. A food names its food list, of the same type. */
export function placeFor(
  { preservationType, ...food }: Pick<ShoppingListItem, 'name' | 'foodItemId' | 'preservationType'>,
  { places, foodLists, catalogue }: Kitchen,
): string {
  const listId = String(findFood(catalogue, food)?.inventoryId);
  const usual = foodLists.find(({ id }) => String(id) === listId)?.type ?? FRIDGE.id;
  const wanted = [preservationType, usual].find((id) => places.some((place) => place.id === id));
  return wanted ?? places[0]?.id ?? usual;
}

/**
 * Converts a bought entry to an inventory item, with what the person has set for it. The entry's own date is the time
 * when it was added, or the expiry date of the last packet, so a new one is proposed for known food.
 */
export function asGroceries(entry: ShoppingListItem, kitchen: Kitchen, today: Date, checked: CheckedItem = {}) {
  const preservationType = placeFor({ ...entry, ...checked }, kitchen);
  const food = findFood(kitchen.catalogue, entry);
  const item: SmartInventoryItem = {
    id: entry.id ?? entry.name,
    name: entry.name,
    idMacrocategoryCategory: entry.categoryId ?? food?.defaultCategoryId,
    quantity: entry.quantity || 1,
    unit: entry.unit,
    note: entry.notes,
    tags: ownTags(entry),
    expirationDate: food && proposedDate(food, preservationType, today).expirationDate,
    ...checked,
    preservationType,
  };
  return item;
}
