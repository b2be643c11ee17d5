import { compareNames } from '@/app/core/languageTag';
import type { GarmentLabel } from '@/services/model/records/garmentRecords';

export interface GarmentFilters {
  tags: readonly string[];
  /** If true, a garment needs all selected tags, otherwise at least one. */
  needsAll: boolean;
}

export const NO_GARMENT_FILTERS: GarmentFilters = { tags: [], needsAll: false };

/** The first one is the default. `label` is a text key. */
export const garmentSorts = [
  { id: 'ADDED', order: 'DESCENDING', label: 'GLOBALS.FILTERS.MOST_RECENTLY_ADDED' },
  { id: 'ADDED', order: 'ASCENDING', label: 'GLOBALS.FILTERS.LEAST_RECENTLY_ADDED' },
  { id: 'NAME', order: 'ASCENDING', label: 'GLOBALS.FILTERS.NAME_ASC' },
  { id: 'NAME', order: 'DESCENDING', label: 'GLOBALS.FILTERS.NAME_DES' },
] as const;
export type GarmentSort = (typeof garmentSorts)[number];

/** The filtered and sorted wardrobe. The cloud returns garments in the order in which they were added. */
export function arrangeGarments(list: readonly GarmentLabel[], filters: GarmentFilters, { id, order }: GarmentSort) {
  const { tags, needsAll } = filters;
  const left = list.filter((garment) => {
    const has = (tag: string) => garment.tags?.includes(tag);
    return tags.length === 0 || (needsAll ? tags.every(has) : tags.some(has));
  });
  if (id === 'NAME') left.sort((a, b) => compareNames(a.name ?? '', b.name ?? ''));
  if (order === 'DESCENDING') left.reverse();
  return left;
}
