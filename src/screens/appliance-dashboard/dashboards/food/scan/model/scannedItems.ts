import type { FoodCatalogueItem, SmartInventoryPosition } from '@/services/model/records/foodRecords';
import { moved } from '../../inventory/model/prefill';
import type { UnstoredItem } from '../../model/EditedItem';
import { FRIDGE, placeIdOf } from '../../model/places';

type Items = readonly UnstoredItem[];

/** A newly scanned item's id starts with its barcode. After the person has checked it, it gets another id. */
const isFresh = ({ id, eanCode }: UnstoredItem) => String(id).startsWith(`${eanCode}-`);

/** Whether the expiry date is an estimate: the service's, which the person hasn't checked yet, or one for another place. */
export const isDateProposed = (item: UnstoredItem) =>
  !!item.expirationDate && (item.isDatePrefilled || (isFresh(item) && 'byCode'));

/** Replaces the item with this id, or appends it. `unique` tells it from all others, also from those in shopping lists. */
export function withChecked(items: Items, item: UnstoredItem, unique: string): Items {
  const checked = { ...item, id: `checked-${unique}` };
  if (!items.some(({ id }) => id === item.id)) return [...items, checked];
  return items.map((other) => (other.id === item.id ? checked : other));
}

export const allMovedTo = (items: Items, place: string, catalogue: readonly FoodCatalogueItem[], today: Date): Items =>
  items.map((item) => ({
    ...item,
    ...moved({ ...item, isDatePrefilled: isDateProposed(item) }, place, catalogue, today),
  }));

/** Corrects positions that are gone by now, with their dates: the list is kept between scans. */
export function placedAmong(
  items: Items,
  positions: readonly SmartInventoryPosition[],
  catalogue: readonly FoodCatalogueItem[],
  today: Date,
): Items {
  const ids = positions.map(placeIdOf);
  const [first = FRIDGE.id] = ids;
  return items.flatMap((item) =>
    ids.includes(item.preservationType ?? '') ? item : allMovedTo([item], first, catalogue, today),
  );
}
