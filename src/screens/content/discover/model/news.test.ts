/*
 * Checks what knownOf offers from an earlier response. The last case matters most: items of a
 * single category may be the answer to a request for just that one, so they must not pass for all
 * the news.
 */
import { expect, test } from 'vitest';
import { ALL_NEWS, knownOf } from './news';

const kitchen = { id: 1, category: 'KITCHEN' };
const laundry = { id: 2, category: 'LAUNDRY' };

test.each([
  [[kitchen, laundry], ALL_NEWS, [kitchen, laundry]],
  [[kitchen, laundry], 'LAUNDRY', [laundry]],
  [[kitchen], 'LAUNDRY', []],
  [[kitchen], ALL_NEWS, []],
])('without a response from the cloud %j is used for %s as %j', (held, category, shown) => {
  expect(knownOf(held, category)).toEqual(shown);
});
