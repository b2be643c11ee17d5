/*
 * Checks which deals a country gets and in what order, and which promo code is read from a scanned
 * text.
 */
import { expect, test } from 'vitest';
import { filterPromosByCountry, sortPromos, type Deal } from './deals';
import { readPromoCode } from './readPromoCode';

const promos: Deal[] = [
  { order: '10', country: 'ALL' },
  { order: '2' },
  { order: '1', country: ['IT', 'FR'] },
  { order: '3', country: 'DE,IT' },
  { order: '4', country: ['ES'] },
];

// The orders are texts, yet 10 must come after 3. The empty country has its own case because every
// text includes the empty string, so 'DE,IT' would otherwise match it.
test.each([
  ['it', ['1', '2', '3', '10']],
  [undefined, ['2', '10']],
  ['', ['2', '10']],
])('in the country %s the deals are %s', (country, orders) => {
  // Sorting a frozen array throws, so this also proves that the filter returns a new one.
  const valid = filterPromosByCountry({ promos: Object.freeze(promos), country }) ?? [];
  expect(sortPromos(valid).map(({ order }) => order)).toEqual(orders);
});

test.each([
  [' SPRING-24 ', 'SPRING-24'],
  ['https://app.kuv.example/promo?a=1&promoCode=KUV10#top', 'KUV10'],
  ['https://elsewhere.example/', undefined],
])('the QR code "%s" holds %s', (text, code) => {
  expect(readPromoCode(text)).toBe(code);
});
