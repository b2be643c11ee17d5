import type { WineHistoryQuery } from '@/services/model/records/wineRecords';
import { getVintageRange } from '../../list/model/wineFilters';
import type { WCEventType, WineType } from '../../model/wineEnums';

/** A history's filters and order. An empty string or 0 means "any". */
export interface HistoryFilters {
  isOldestFirst: boolean;
  typeActivity: WCEventType | '';
  types: readonly WineType[];
  tags: readonly string[];
  region: string;
  grape: string;
  /** An index in `getVintageRange`. */
  vintage: number;
  /** The minimum rating by the person. */
  rating: number;
}

export const noFilters: HistoryFilters = {
  isOldestFirst: false,
  typeActivity: '',
  types: [],
  tags: [],
  region: '',
  grape: '',
  vintage: 0,
  rating: 0,
};

const unlessEmpty = <Value>(values: readonly Value[]) => (values.length > 0 ? values : undefined);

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
