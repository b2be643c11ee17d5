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

/** The id of the place that was chosen for it, else of the usual one, of those that the inventory has. */
export function placeFor(entry: ShoppingListItem, { places, catalogue }: Omit<Kitchen, 'today'>): string {
  const usual = String(findFood(catalogue, entry.name)?.inventoryId ?? FRIDGE.id);
  const wanted = [entry.preservationType, usual].find((id) => places.some((place) => place.id === id));
  return wanted ?? places[0]?.id ?? usual;
}

/**
 * What a bought entry becomes in the inventory. An entry is stamped with the moment at which it was written down, and
 * a repeated one still has the date of the last packet: neither is an expiry date, so a known food proposes one.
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
