import type { FoodCatalogueItem, ShoppingListItem, SmartInventoryItem } from '@/services/model/records/foodRecords';
import { prefill } from '../../inventory/model/prefill';
import { isDefaultTag } from '../../model/DefaultTag';
import { daysUntil } from '../../model/expiry';
import { FRIDGE, type Place } from '../../model/places';
import { findFood } from './searchFoods';

interface Kitchen {
  places: readonly Pick<Place, 'id'>[];
  catalogue: readonly FoodCatalogueItem[];
  today: Date;
}

export const ownTags = ({ tags = [] }: { tags?: readonly string[] }) => tags.filter((tag) => !isDefaultTag(tag));

/** The id of the entry's place, else of the food's default place, if the inventory has it. */
export function placeFor(entry: ShoppingListItem, { places, catalogue }: Omit<Kitchen, 'today'>): string {
  const usual = String(findFood(catalogue, entry.name)?.inventoryId ?? FRIDGE.id);
  const wanted = [entry.preservationType, usual].find((id) => places.some((place) => place.id === id));
  return wanted ?? places[0]?.id ?? usual;
}

/**
 * Converts a bought entry to an inventory item. The entry's own date is the time when it was added, or in a repeated
 * list the expiry date of the last packet. So a new expiry date is proposed for known food.
 */
export function asGroceries(entry: ShoppingListItem, { places, catalogue, today }: Kitchen): SmartInventoryItem {
  const preservationType = placeFor(entry, { places, catalogue });
  const food = findFood(catalogue, entry.name);
  const proposal = food && prefill(food, { preservationType }, today);
  const proposed = proposal && 'expirationDate' in proposal ? proposal.expirationDate : undefined;
  return {
    id: entry.id ?? entry.name,
    name: entry.name,
    idMacrocategoryCategory: entry.categoryId,
    quantity: entry.quantity || 1,
    unit: entry.unit,
    note: entry.notes,
    tags: ownTags(entry),
    preservationType,
    expirationDate: daysUntil(entry.expirationDate, today) >= 0 ? entry.expirationDate : proposed,
  };
}
