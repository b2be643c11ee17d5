import type { SmartInventoryItem, SmartInventoryPosition } from '@/services/model/records/foodRecords';
import { nextFreeId } from '../../model/nextFreeId';

type Items = readonly SmartInventoryItem[];

/** The id of a fresh read begins with its code. What a person has checked gets a number instead. */
const isFresh = ({ id, eanCode }: SmartInventoryItem) => String(id).startsWith(`${eanCode}-`);

/** The service only guesses how long a product keeps. */
export const isDateProposed = (item: SmartInventoryItem) => isFresh(item) && !!item.expirationDate;

/** The list with this item in the place of the one with its id, or at the end. */
export function withChecked(items: Items, item: SmartInventoryItem): Items {
  const checked = { ...item, id: nextFreeId(items) };
  if (!items.some(({ id }) => id === item.id)) return [...items, checked];
  return items.map((other) => (other.id === item.id ? checked : other));
}

export const allMovedTo = (items: Items, preservationType: string | undefined): Items =>
  items.map((item) => ({ ...item, preservationType }));

/** The list outlives the scan, and may have been begun for an inventory with other places. */
export function placedAmong(items: Items, positions: readonly SmartInventoryPosition[]): Items {
  const ids = positions.map(({ id }) => String(id));
  return items.map((item) =>
    ids.includes(item.preservationType ?? '') ? item : { ...item, preservationType: ids[0] },
  );
}
