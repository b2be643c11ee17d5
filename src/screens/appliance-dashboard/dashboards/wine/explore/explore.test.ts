/*
 * Checks which banner follows each entry of a list.
 */
import { expect, test } from 'vitest';
import { bannersInList } from './model/bannersInList';

// Two banners alternate at places 0, 5 and 10. If the first is refused, none follows, though B
// would pass.
test.each([
  [12, ['A', 'B'], 'A,,,,,B,,,,,A,'],
  [12, ['-', 'B'], ',,,,,,,,,,,'],
  [3, [], ',,'],
])('of %i entries with the banners %j it is %s that follow', (count, banners, following) =>
  expect(bannersInList(count, banners, (banner) => banner !== '-').join()).toBe(following),
);
