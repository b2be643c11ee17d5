import type { Span, WineListQuery, WineSort, WineType } from '@/services/model/records/wineRecords';

/** By text key. */
export const orders = {
  'GLOBALS.FILTERS.MOST_RECENTLY_ADDED': { sortBy: 'date', sortType: 'desc' },
  'GLOBALS.FILTERS.LEAST_RECENTLY_ADDED': { sortBy: 'date', sortType: 'asc' },
  'GLOBALS.FILTERS.ALPHABETICAL_AZ': { sortBy: 'name', sortType: 'asc' },
} as const satisfies Record<string, WineSort>;

export const noFilters = {
  order: 'GLOBALS.FILTERS.MOST_RECENTLY_ADDED' as keyof typeof orders,
  wineTypes: [] as readonly WineType[],
  /** Indices in `getVintageRange` and `priceRanges`; 0 means "any". */
  vintage: 0,
  price: 0,
  countries: [] as readonly string[],
  /** The minimum number of stars; 0 means "any". */
  rating: 0,
};
/** A wine list's filters and order. */
export type WineFilters = typeof noFilters;

const DECADE = 10;

/** "Any" first, then decades, starting with the last ten years. */
export const getVintageRange = (year = new Date().getFullYear()): readonly Span[] => [
  {},
  { from: year - DECADE, to: year },
  { from: year - 2 * DECADE, to: year - DECADE - 1 },
  { from: year - 3 * DECADE, to: year - 2 * DECADE - 1 },
  { from: 1, to: year - 3 * DECADE - 1 },
];

/** In euros per bottle. */
export const priceRanges: readonly Span[] = [
  {},
  { from: 0, to: 30 },
  { from: 31, to: 60 },
  { from: 61, to: 90 },
  { from: 91, to: 9999 },
];

/** Stars. */
export const ratings = [1, 2, 3, 4] as const;

export const unlessEmpty = <Value>(values: readonly Value[]) => (values.length > 0 ? values : undefined);

/** Converts the filters to the service's format. Unused filters are left out. */
export function queryOf(filters: WineFilters, favourite: boolean): Pick<WineListQuery, 'filter' | 'sort'> {
  const { order, wineTypes, vintage, price, countries, rating } = filters;
  return {
    sort: orders[order],
    filter: {
      type: unlessEmpty(wineTypes),
      country: unlessEmpty(countries),
      year: vintage ? getVintageRange()[vintage] : undefined,
      price: price ? priceRanges[price] : undefined,
      rating: rating || undefined,
      favourite: favourite || undefined,
    },
  };
}

/** The number of active filters. The order doesn't count. */
export const countFilters = ({ wineTypes, vintage, price, countries, rating }: WineFilters) =>
  [wineTypes.length, vintage, price, countries.length, rating].filter(Boolean).length;
