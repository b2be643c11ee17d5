/*
 * Fills a store with one known appliance and three advertised devices, then checks the hook's
 * order and its choice.
 */
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { easyEnrollSlice } from '../radio/state/easyEnrollSlice';
import { enrollmentSlice } from '../state/enrollmentSlice';
import { useBleSearch } from './useBleSearch';

test('all appliances are listed, those of the type first, and the expected one before them', () => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [easyEnrollSlice, enrollmentSlice] }]);
  const found = {
    applianceTypeName: 'WM',
    serialNumber: '3100',
    macAddress: '02-00-00-00-4f-2a',
    attributes: {},
    owner: undefined,
  };
  store.dispatch(enrollmentSlice.actions.storeFoundAppliance(found));
  // The expected name is dispatched last, so its first place in the result can't come from the
  // order of arrival.
  for (const localName of ['WM-4F2C', 'DW-4F2A', 'WM-4F2A'])
    store.dispatch(
      easyEnrollSlice.actions.foundDevice({
        id: localName,
        name: null,
        localName,
        rssi: null,
        mtu: null,
        manufacturerData: btoa('\xCC'),
      }),
    );
  // `false` starts no search, which would clean the stored devices. Two names start with WM, so
  // `likely` depends on the match with 4f-2a.
  const { devices, likely } = valueOnce(store, () => useBleSearch(false));
  expect([devices.map(({ localName }) => localName), likely?.id]).toEqual([
    ['WM-4F2A', 'WM-4F2C', 'DW-4F2A'],
    'WM-4F2A',
  ]);
});
