import type { FoodCatalogueItem, SmartInventoryPosition } from '@/services/model/records/foodRecords';
import { moved } from '../../inventory/model/prefill';
import type { UnstoredItem } from '../../model/EditedItem';
import { placeIdOf } from '../../model/places';
import { nextFreeId } from '../../model/nextFreeId';

type Items = readonly UnstoredItem[];

/** A newly scanned item's id starts with its barcode. After the person has checked it, it gets a numeric id. */
const isFresh = ({ id, eanCode }: UnstoredItem) => String(id).startsWith(`${eanCode}-`);

/** Whether the expiry date is an estimate: the service's, which the person hasn't checked yet, or one for another place. */
export const isDateProposed = (item: UnstoredItem) =>
  !!item.expirationDate && (isFresh(item) || !!item.isDatePrefilled);

/** Replaces the item with this id, or appends it. */
export function withChecked(items: Items, item: UnstoredItem): Items {
  const checked = { ...item, id: nextFreeId(items) };
  if (!items.some(({ id }) => id === item.id)) return [...items, checked];
  return items.map((other) => (other.id === item.id ? checked : other));
}

export const allMovedTo = (items: Items, place: string, catalogue: readonly FoodCatalogueItem[], today: Date): Items =>
  items.map((item) => ({
    ...item,
    ...moved({ ...item, isDatePrefilled: isDateProposed(item) }, place, catalogue, today),
  }));

/** Corrects positions that are gone by now: the list is kept between scans. */
export function placedAmong(items: Items, positions: readonly SmartInventoryPosition[]): Items {
  const ids = positions.map(placeIdOf);
  return items.map((item) =>
    ids.includes(item.preservationType ?? '') ? item : { ...item, preservationType: ids[0] },
  );
}
