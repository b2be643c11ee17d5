import type { WineHistoryQuery } from '@/services/model/records/wineRecords';
import { getVintageRange } from '../../list/model/wineFilters';
import type { WCEventType, WineType } from '../../model/wineEnums';

/** How a history is narrowed and ordered. An empty text or 0 is any. */
export interface HistoryFilters {
  isOldestFirst: boolean;
  typeActivity: WCEventType | '';
  types: readonly WineType[];
  tags: readonly string[];
  region: string;
  grape: string;
  /** A place in `getVintageRange`. */
  vintage: number;
  /** That many of the person's own stars or more. */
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

/** The filters as the wine service takes them. What narrows nothing is left out. */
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

/** How many kinds of filter are in use. An order hides nothing. */
export const countFilters = ({ typeActivity, types, tags, region, grape, vintage, rating }: HistoryFilters) =>
  [typeActivity, types.length, tags.length, region, grape, vintage, rating].filter(Boolean).length;
