/*
 * Draws the pollen section with a week full of zeros and checks when it may speak of an
 * allergy-free time. The two cases differ only in whether olive was measured.
 */
import { subDays } from 'date-fns';
import { expect, test } from 'vitest';
import { isoDay } from '@/app/core/dates';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { airPurifierSlice } from '../../air-purifier/state/airPurifierSlice';
import { OutdoorSection } from './OutdoorSection';

test.each([
  ['every kind was measured', { olive: 0 }, true],
  ['one kind wasn’t', {}, false],
])('a week is said to be without pollen if %s', (_, olive, isSaid) => {
  // An empty `olive` adds no key, so that kind is missing from the history and from the live
  // values, rather than being 0.
  const values = { birch: 0, grass: 0, ragweed: 0, ...olive };
  const air = {
    history: [6, 5, 4, 3, 2, 1].map((days) => ({ day: isoDay(subDays(new Date(), days)), values })),
    livePollen: { values: Object.fromEntries(Object.keys(values).map((name) => [name, { value_gpm: 0 }])) },
  };
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [airPurifierSlice] }]);
  const page = drawOnce(store, <OutdoorSection kind="POLLEN" air={air} profile={undefined} onPressInfo={() => {}} />);
  expect(page.includes('allergy-free')).toBe(isSaid);
});
