import { compareNames } from '@/app/core/languageTag';
import { plainMatches } from '@/app/core/search';
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';
import { chosenIn, orderOf, type InventoryFilters, type Order } from './filters';
import type { Place } from './places';

/**
 * An item with the values that the list needs for filtering and sorting, computed once instead of at every keystroke.
 */
export interface ListedItem {
  item: SmartInventoryItem;
  place: Place;
  /** A text key. */
  category: string;
  /** The displayed names of the item and its category. */
  name: string;
  categoryName: string;
  /** The item's name, normalised by `plain` for the search. */
  plainName: string;
}

/** Undefined keeps the service's order, which is newest first. */
const sortKeys: Record<Order['field'], ((listed: ListedItem) => string | undefined) | undefined> = {
  recentlyAdded: undefined,
  name: ({ name }) => name,
  expirationDate: ({ item }) => item.expirationDate,
  category: ({ categoryName, name }) => `${categoryName}\n${name}`,
};

/** Options within a group are combined with OR, the groups with AND. */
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

export const searchItems = (items: readonly ListedItem[], search: string) =>
  items.filter(({ plainName }) => plainMatches(plainName, search));

/** The filtered and sorted items. Items without a date come last in both directions. */
export function arrangeItems(items: readonly ListedItem[], filters: InventoryFilters): ListedItem[] {
  const shown = matching(items, filters);
  const { field, direction } = orderOf(filters);
  const keyOf = sortKeys[field];
  if (!keyOf) return shown;
  const sign = direction === 'desc' ? -1 : 1;
  return shown.sort((one, other) => {
    const [a, b] = [keyOf(one), keyOf(other)];
    if (!a || !b) return Number(!a) - Number(!b);
    return sign * compareNames(a, b);
  });
}
