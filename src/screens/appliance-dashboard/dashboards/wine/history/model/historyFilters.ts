import type { WineHistoryQuery } from '@/services/model/records/wineRecords';
import { getVintageRange, unlessEmpty } from '../../list/model/wineFilters';
import type { WCEventType, WineType } from '../../model/wineEnums';

/** An empty string or 0 means "any". */
export const noFilters = {
  isOldestFirst: false,
  typeActivity: '' as WCEventType | '',
  types: [] as readonly WineType[],
  tags: [] as readonly string[],
  region: '',
  grape: '',
  /** An index in `getVintageRange`. */
  vintage: 0,
  /** The minimum rating by the person. */
  rating: 0,
};
/** A history's filters and order. */
export type HistoryFilters = typeof noFilters;

/** Converts the filters to the service's format. Unused filters are left out. */
export const historyQueryOf = (filters: HistoryFilters) =>
  ({
    sort: { sortBy: 'date', sortType: filters.isOldestFirst ? 'asc' : 'desc' },
    filter: {
      typeActivity: filters.typeActivity || undefined,
      type: unlessEmpty(filters.types),
      tags: unlessEmpty(filters.tags),
      region: filters.region || undefined,
      grape: filters.grape || undefined,
      year: filters.vintage ? getVintageRange()[filters.vintage] : undefined,
      userRating: filters.rating || undefined,
    },
  }) satisfies Pick<WineHistoryQuery, 'sort' | 'filter'>;

/** The number of active filters. The order doesn't count. */
export const countFilters = ({ typeActivity, types, tags, region, grape, vintage, rating }: HistoryFilters) =>
  [typeActivity, types.length, tags.length, region, grape, vintage, rating].filter(Boolean).length;
