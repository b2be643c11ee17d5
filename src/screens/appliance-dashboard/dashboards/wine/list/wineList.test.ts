/*
 * Checks what a wine list shows: which wines the filters, the search and the links from the
 * statistics leave, in what order, and how the rack places their bottles. The filter, order and
 * search tests share three small wines, and compare only the ids in their resulting order. A
 * filter runs as in the app: `queryOf` turns the form's filters into a query, and `narrowedWines`
 * applies it to wines already loaded. The demo's answers run through the same path.
 */
import { expect, test } from 'vitest';
import { wineCellarDemoAnswers } from '@/services/clients/WineCellarDemoAnswers';
import { sampleWines } from '@/services/clients/wines/sampleWines';
import { narrowedWines } from '@/services/model/records/narrowedWines';
import type { WineBottle, WineListFilter } from '@/services/model/records/wineRecords';
import { getCountryName } from '../model/wineTexts';
import { shelvesOf } from './model/rack';
import { searchWines } from './model/searchWines';
import { winesBehind } from './model/winesBehind';
import { getVintageRange, noFilters, queryOf } from './model/wineFilters';
import { wineList } from '../wineHeaders';

/**
 * Whatever a test doesn't set comes from the first sample wine, so a field that decides a result
 * has to be given here.
 */
const wine = (id: string, rest: Partial<WineBottle> = {}): WineBottle => ({ ...sampleWines[0]!, id, ...rest });
const ids = (wines: readonly WineBottle[]) => wines.map(({ id }) => id).join(' ');

test('the vintages of the filter touch without overlapping', () => {
  // The current year belongs to the newest range, which therefore spans eleven years, while the
  // next two span ten. Each range ends the year before the newer one begins, so 2015 and 2016 fall
  // on different sides. The empty range sets no limit.
  expect(getVintageRange(2026)).toEqual([
    {},
    { from: 2016, to: 2026 },
    { from: 2006, to: 2015 },
    { from: 1996, to: 2005 },
    { from: 1, to: 1995 },
  ]);
});

/**
 * Each order gives these three another sequence. `grapes` occurs both as a string and as a list,
 * and the wine without price and year must drop out of every range of these.
 */
const wines = [
  wine('a', { name: 'Zweigelt', price: 30.5, year: 2019, rating: 4.1, grapes: 'Zweigelt', createdAt: '2026-01-02' }),
  wine('b', { name: 'Âme', price: null, year: null, rating: 3, grapes: ['Merlot'], createdAt: '2026-01-03' }),
  wine('c', { name: 'Barolo', price: 91, year: 1990, rating: 5, favourite: false, createdAt: '2026-01-01' }),
];

// The upper limit of a price includes its cents: 30.5 still passes a range up to 30. A rating is a
// minimum, so 4 keeps both 4.1 and 5.
test.each<[WineListFilter, string]>([
  [{}, 'a b c'],
  // No price lies between two ranges.
  [{ price: { from: 0, to: 30 } }, 'a'],
  [{ price: { from: 91, to: 9999 } }, 'c'],
  [{ year: { from: 1, to: 1995 } }, 'c'],
  [{ rating: 4 }, 'a c'],
  [{ grape: 'Merlot' }, 'b'],
  [{ grape: 'Zweigelt' }, 'a'],
])('the filter %o leaves %s', (filter, left) => {
  expect(ids(narrowedWines(wines, { filter }))).toBe(left);
});

test.each([
  ['GLOBALS.FILTERS.MOST_RECENTLY_ADDED', 'b a c'],
  ['GLOBALS.FILTERS.LEAST_RECENTLY_ADDED', 'c a b'],
  ['GLOBALS.FILTERS.ALPHABETICAL_AZ', 'b c a'],
] as const)('%s orders the wines %s', (order, expected) => {
  // "Âme" must come before "Barolo", but a plain comparison of character codes would put it after
  // "Zweigelt".
  expect(ids(narrowedWines(wines, queryOf({ ...noFilters, order }, false)))).toBe(expected);
});

test('the demo’s wines have been added one after the other, so that they can be ordered by that', () => {
  const { payload } = wineCellarDemoAnswers.getMyWines!({ macAddress: '' })!;
  const newest = narrowedWines(payload, queryOf({ ...noFilters, order: 'GLOBALS.FILTERS.MOST_RECENTLY_ADDED' }, false));
  const oldest = narrowedWines(
    payload,
    queryOf({ ...noFilters, order: 'GLOBALS.FILTERS.LEAST_RECENTLY_ADDED' }, false),
  );
  // Wines with equal times would have no order of their own, and the two lists needn't mirror each
  // other.
  expect(ids(newest)).toBe(ids(oldest.toReversed()));
});

test('a country that the app has no word for has the cloud’s name, and its code while that is missing', () => {
  const countries = { countryList: [{ countryShortCode: 'nl', countryName: 'Netherlands' }] };
  expect([getCountryName(countries, 'nl'), getCountryName(undefined, 'nl')]).toEqual(['Netherlands', 'NL']);
  const header = wineList({ fromCountryStats: true, selectedCountry: 'nl', countryName: 'Netherlands' });
  expect(header).toMatchObject({ title: 'Netherlands' });
});

test('a search finds every word, in any field and without its accents', () => {
  expect(ids(searchWines(wines, ' ame '))).toBe('b');
  expect(ids(searchWines(wines, 'zweig 2019'))).toBe('a');
  // Both words occur, but in different wines. One wine has to contain them all.
  expect(ids(searchWines(wines, 'zweig 1990'))).toBe('');
  const polish = wine('d', { type: 'ROSÉ', country: 'pl' });
  const countries = { countryList: [{ countryShortCode: 'pl', countryName: 'Poland' }] };
  expect(ids(searchWines([...wines, polish], 'rose poland', countries))).toBe('d');
});

test('the rack shows each bottle on its shelf, and the number of those that don’t fit', () => {
  const placed = [wine('a', { position: '2', quantity: 3 }), wine('b', { position: '2', quantity: 4 })];
  // Three and four bottles make seven for five places, so two are hidden. The ninth shelf takes
  // the wine without a position.
  const shelves = shelvesOf([...placed, wine('c', { position: undefined, quantity: 1 })], 5);
  expect(shelves).toHaveLength(9);
  expect(shelves[1]).toMatchObject({ hidden: 2 });
  expect(shelves[1]!.bottles.map(({ wine: { id } }) => id)).toEqual(['a', 'a', 'a', 'b', 'b']);
  expect(shelves.at(-1)!.bottles).toHaveLength(1);
  expect(ids(winesBehind({ shelf: shelves[1]!.title }, placed))).toBe('a b');

  // Wines that are all drunk stay in the list, but take no room.
  const drunk = ['d', 'e', 'f'].map((id) => wine(id, { position: placed[0]!.position, quantity: 0 }));
  expect(shelvesOf([...drunk, ...placed], 3)[1]!.bottles).toHaveLength(3);
});

test('a grape of one type of wine lists no other type', () => {
  const riesling = [wine('still', { type: 'WHITE' }), wine('sparkling', { type: 'SPARKLING' })].map((each) => ({
    ...each,
    grapes: ['Riesling'],
  }));
  // Leaving out the type must list the same wines as "ALL".
  const listed = (selectedType?: 'ALL' | 'SPARKLING') =>
    ids(winesBehind({ fromGrapesStats: true, selectedGrape: 'Riesling', selectedType }, riesling));
  expect([listed('SPARKLING'), listed('ALL'), listed()]).toEqual(['sparkling', 'still sparkling', 'still sparkling']);
});
