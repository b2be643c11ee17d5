import { compareNames } from '@/app/core/languageTag';
import type { ShoppingListItem } from '@/services/model/records/foodRecords';
import { shownName } from '../../model/shownName';

/** An entry with the name of its category and the id of the place where it will be kept. */
export interface ListedEntry {
  entry: ShoppingListItem;
  category: string;
  place: string;
}

/** Entries with the same key keep their order. */
const sortKeys = {
  AS_ADDED: () => '',
  TO_BUY_FIRST: ({ entry }) => (entry.inCart ? 'b' : 'a'),
  BY_NAME: ({ entry }) => shownName(entry.name),
  BY_CATEGORY: ({ category }) => shownName(category),
} satisfies Record<string, (listed: ListedEntry) => string>;
export type SortOption = keyof typeof sortKeys;

export interface EntryFilters {
  sort: SortOption;
  places: readonly string[];
  categories: readonly string[];
  tags: readonly string[];
}

/** By default ticked entries stay in their place, so that the list doesn't move while it's used. */
export const NO_ENTRY_FILTERS: EntryFilters = { sort: 'AS_ADDED', places: [], categories: [], tags: [] };

export const countFilters = ({ sort, places, categories, tags }: EntryFilters) =>
  Number(sort !== NO_ENTRY_FILTERS.sort) + places.length + categories.length + tags.length;

const allows = (chosen: readonly string[], own: readonly string[]) =>
  chosen.length === 0 || own.some((value) => chosen.includes(value));

export function arrangeEntries(entries: readonly ListedEntry[], { sort, places, categories, tags }: EntryFilters) {
  const keyOf: (listed: ListedEntry) => string = sortKeys[sort];
  return entries
    .filter(
      ({ entry, category, place }) =>
        allows(places, [place]) && allows(categories, [category]) && allows(tags, entry.tags ?? []),
    )
    .sort((one, other) => compareNames(keyOf(one), keyOf(other)));
}
