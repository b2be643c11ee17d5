/*
 * Checks which entries `isAbout` accepts for one unit of an appliance with several.
 */
import { expect, test } from 'vitest';
import { isAbout } from './isAbout';

test.each<[unit: 'WM' | 'TD' | undefined, isListed: boolean]>([
  ['WM', true],
  ['TD', false],
  [undefined, true],
])('news about the unit %s of a laundry centre are in the list of its washer: %s', (unit, isListed) => {
  // The address matches in each row, so only `unit` decides.
  const entry = { id: '1', date: '', title: 'Update available', message: '', readed: false, macAddress: 'a', unit };
  expect(isAbout(entry, { macAddress: 'a', applianceTypeName: 'LC', unitName: 'WM' })).toBe(isListed);
});
