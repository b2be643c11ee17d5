/*
 * Checks how `useSmartCheckup` treats a laundry centre, where one appliance record covers two
 * units. It puts such an appliance into a real store, reads the hook's value once, then reloads
 * and looks at the dispatched query.
 */
import { expect, test, vi } from 'vitest';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { createKuvStore } from '@/app/shell/store';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { useSmartCheckup } from './useSmartCheckup';

const { setActiveApplianceId, storeAppliances } = appliancesSlice.actions;

// The mask `04` has one bit set, so it stands for one fault. It counts under the plain name and
// under the dryer's prefix `TD`, but not under the washer's `WM`.
test.each([
  ['errors', 1],
  ['TDerrors', 1],
  ['WMerrors', 0],
])('a laundry centre’s dryer that reports `%s` has %d faults', (name, count) => {
  const store = createKuvStore();
  // No epics are registered, so no catalogue arrives. The count therefore comes from the
  // appliance's mask alone.
  store.register([{ name: 'test', slices: [appliancesSlice, configSlice, loadersSlice] }]);
  const lastShadow = { parameters: { [name]: { parNewVal: '04', lastUpdate: '' } } };
  store.dispatch(storeAppliances([{ macAddress: 'a', applianceTypeName: 'LC', unitName: 'TD', lastShadow }]));
  store.dispatch(setActiveApplianceId('a'));
  // Spied on after the setup, so that the two actions above aren't among the recorded calls.
  const dispatch = vi.spyOn(store, 'dispatch');
  const checkUp = valueOnce(store, () => useSmartCheckup());
  expect(checkUp.errorCount).toBe(count);
  checkUp.reload();
  // The query must name the unit in sight, `TD`, and not the record's own type `LC`.
  const query: unknown = expect.objectContaining({ applianceType: 'TD' });
  expect(dispatch).toHaveBeenCalledWith(expect.objectContaining({ payload: query }));
});
