import type { SmartInventoryItem } from '@/services/model/records/foodRecords';
import { chosenIn, orderOf, type InventoryFilters, type Order } from './filters';
import type { Place } from './places';

/** An item with what the list needs of it, worked out once and not at each key that is typed. */
export interface ListedItem {
  item: SmartInventoryItem;
  place: Place;
  /** A text key. */
  category: string;
  /** Its shown name and that of its category, as `plain` leaves them. */
  plainName: string;
  plainCategory: string;
}

/** For searching and ordering: "Crème" is found by "creme". */
export const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .trim()
    .toLowerCase();

/** Nothing where the service's order stays: the newest comes first there. */
const sortKeys: Record<Order['field'], ((listed: ListedItem) => string | undefined) | undefined> = {
  recentlyAdded: undefined,
  name: ({ plainName }) => plainName,
  expirationDate: ({ item }) => item.expirationDate,
  category: ({ plainCategory, plainName }) => `${plainCategory}\n${plainName}`,
};

/** Within a group any chosen option will do; all groups must agree. */
export function matching(items: readonly ListedItem[], filters: InventoryFilters): ListedItem[] {
  const places = chosenIn(filters.positions);
  const categories = chosenIn(filters.categories);
  const tags = chosenIn(filters.tags);
  return items.filter(
    ({ item, place, category }) =>
      (places.size === 0 || places.has(place.id)) &&
      (categories.size === 0 || categories.has(category)) &&
      (tags.size === 0 || item.tags?.some((tag) => tags.has(tag))),
  );
}

export function searchItems(items: readonly ListedItem[], search: string): ListedItem[] {
  const wanted = plain(search);
  return items.filter(({ plainName }) => plainName.includes(wanted));
}

/** What the list shows, in its order. Food without a date comes last in both directions. */
export function arrangeItems(items: readonly ListedItem[], filters: InventoryFilters): ListedItem[] {
  const shown = matching(items, filters);
  const { field, direction } = orderOf(filters);
  const keyOf = sortKeys[field];
  if (!keyOf) return shown;
  const sign = direction === 'desc' ? -1 : 1;
  return shown.sort((one, other) => {
    const [a, b] = [keyOf(one), keyOf(other)];
    if (!a || !b) return Number(!a) - Number(!b);
    return sign * (Number(a > b) - Number(a < b));
  });
}
