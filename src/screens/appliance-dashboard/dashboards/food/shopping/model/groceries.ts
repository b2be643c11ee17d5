import type { FoodCatalogueItem, FoodList, ShoppingListItem } from '@/services/model/records/foodRecords';
import { moved, proposedDate } from '../../inventory/model/prefill';
import { isDefaultTag } from '../../model/DefaultTag';
import type { UnstoredItem } from '../../model/EditedItem';
import { FRIDGE, type Place } from '../../model/places';
import { findFood } from './searchFoods';

/** What a person has set for a bought entry. */
export type CheckedItem = Partial<Omit<UnstoredItem, 'id'>>;

export interface Kitchen {
  places: readonly Place[];
  foodLists: readonly FoodList[];
  catalogue: readonly FoodCatalogueItem[];
}

export const ownTags = ({ tags = [] }: { tags?: readonly string[] }) => tags.filter((tag) => !isDefaultTag(tag));

/** Where a food belongs, if the inventory has that place: the food names a food list of the same type. */
export function usualPlace(food: FoodCatalogueItem | undefined, { places, foodLists }: Kitchen) {
  const list = foodLists.find(({ id }) => String(id) === String(food?.inventoryId));
  return places.find(({ id }) => id === list?.type)?.id;
}

/** The wanted place, else the food's usual one, else the fridge. */
export function placeFor(
  { preservationType, ...food }: Pick<ShoppingListItem, 'name' | 'foodItemId' | 'preservationType'>,
  kitchen: Kitchen,
): string {
  const { places, catalogue } = kitchen;
  const wanted = [preservationType, usualPlace(findFood(catalogue, food), kitchen), FRIDGE.id];
  return wanted.find((id) => places.some((place) => place.id === id)) ?? places[0]?.id ?? FRIDGE.id;
}

/**
 * What a person sets by choosing another place for a bought item. A date that was only proposed follows the place by
 * itself.
 */
export function movedGroceries(
  item: UnstoredItem,
  checked: CheckedItem,
  place: string,
  kitchen: Kitchen,
  today: Date,
): CheckedItem {
  if (!checked.expirationDate) return { preservationType: place };
  const { expirationDate, ownDate, isDatePrefilled } = moved(item, place, kitchen.catalogue, today);
  return { preservationType: place, expirationDate, ownDate, isDatePrefilled };
}

/**
 * Converts a bought entry to an inventory item, with what the person has set for it. The entry's own date is the time
 * when it was added, or the expiry date of the last packet, so a new one is proposed for known food.
 */
export function asGroceries(entry: ShoppingListItem, kitchen: Kitchen, today: Date, checked: CheckedItem = {}) {
  const preservationType = placeFor({ ...entry, ...checked }, kitchen);
  const food = findFood(kitchen.catalogue, entry);
  const { expirationDate, isDatePrefilled } = food ? proposedDate(food, preservationType, today) : {};
  const item: UnstoredItem = {
    id: entry.id ?? entry.name,
    name: entry.name,
    idMacrocategoryCategory: entry.categoryId ?? food?.defaultCategoryId,
    quantity: entry.quantity || 1,
    unit: entry.unit,
    note: entry.notes,
    tags: ownTags(entry),
    expirationDate,
    isDatePrefilled,
    ...checked,
    preservationType: checked.preservationType ?? preservationType,
  };
  // The place that the person has chosen may be gone, and its date with it.
  return item.preservationType === preservationType
    ? item
    : { ...item, ...movedGroceries(item, checked, preservationType, kitchen, today) };
}
