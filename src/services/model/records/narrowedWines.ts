/*
 * Keeps the wines that pass the test for each filter member that is set, then sorts them if asked.
 * Tests and orders are tables keyed by the query's own names. The input array keeps its order.
 */
import type { Span, WineBottle, WineListFilter, WineListQuery, WineSort } from './wineRecords';

/**
 * Both ends are inclusive. A null value fails even a span without limits.
 */
const isWithin = (value: number | null, { from = -Infinity, to = Infinity }: Span) =>
  value !== null && value >= from && value <= to;

/**
 * Without the wrapping, `includes` on a single string would also match parts of a name.
 */
const listOf = (values: readonly string[] | string): readonly string[] =>
  typeof values === 'string' ? [values] : values;

/** A test for each member of the filter. */
const tests: {
  [Part in keyof WineListFilter]-?: (wine: WineBottle, wanted: NonNullable<WineListFilter[Part]>) => boolean;
} = {
  type: ({ type }, types) => types.length === 0 || types.includes(type),
  country: ({ country }, countries) => countries.length === 0 || countries.includes(country),
  grape: ({ grapes }, grape) => listOf(grapes).includes(grape),
  year: ({ year }, span) => isWithin(year, span),
  // A price of 30.50 euros is still within "up to 30".
  price: ({ price }, span) => isWithin(price === null ? null : Math.floor(price), span),
  rating: ({ rating }, least) => rating >= least,
  // False doesn't filter, so it keeps favourites too.
  favourite: ({ favourite }, wanted) => !wanted || favourite,
};

const matches = (wine: WineBottle, filter: WineListFilter) =>
  (Object.keys(tests) as (keyof WineListFilter)[]).every((part) => {
    const wanted = filter[part];
    // Only undefined skips a test; a `rating` of 0 still runs it.
    return wanted === undefined || (tests[part] as (wine: WineBottle, wanted: unknown) => boolean)(wine, wanted);
  });

/**
 * Compares as text; a missing date counts as '' and comes first when ascending.
 */
const inOrder = (a = '', b = '') => Number(a > b) - Number(a < b);

const orders = {
  date: (a: WineBottle, b: WineBottle) => inOrder(a.createdAt, b.createdAt),
  name: (a: WineBottle, b: WineBottle) => a.name.localeCompare(b.name),
};

function sorted(wines: readonly WineBottle[], { sortBy = 'date', sortType = 'asc' }: WineSort) {
  const order = orders[sortBy];
  // Swapping the arguments, unlike reversing the result, leaves equal wines in their previous
  // order.
  return [...wines].sort(sortType === 'asc' ? order : (a, b) => order(b, a));
}

/** The wines that match a query, in its order. The app and the local cloud both use it. */
export function narrowedWines(
  wines: readonly WineBottle[],
  { filter = {}, sort }: Pick<WineListQuery, 'filter' | 'sort'>,
): readonly WineBottle[] {
  const found = wines.filter((wine) => matches(wine, filter));
  return sort ? sorted(found, sort) : found;
}
