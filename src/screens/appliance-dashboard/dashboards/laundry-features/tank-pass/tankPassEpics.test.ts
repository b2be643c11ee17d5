/*
 * Runs the tank pass epics in a real store, with navigation and the decouple request replaced by
 * spies. One test lets the request fail and checks where the person is told about it, the other
 * checks when an exhausted tank opens its page.
 */
import { Subject } from 'rxjs';
import { afterEach, expect, test, vi } from 'vitest';
import { authSlice } from '@/account/state/authSlice';
import { NavigationService } from '@/app/core/NavigationService';
import { frame } from '@/app/frame/register';
import { createKuvStore } from '@/app/shell/store';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { DosivantMicroservice } from '@/services/clients/DosivantMicroservice';
import { laundryFeatures } from '../register';
import { tankPassSlice } from './state/tankPassSlice';

// The spies sit on shared objects, so without this a mocked route would leak into the next test.
afterEach(() => vi.restoreAllMocks());

test.each([
  ['on the page that has asked', 'TankPass', { opened: ['ApplianceRedeem'], notice: undefined }],
  ['elsewhere by then', 'HomePage', { opened: [], notice: 'NOT_SAVED' }],
])('that the tank pass couldn’t be left is told to a person who is %s', async (_, page, told) => {
  // A request that stays pending until the test ends it, which leaves time to change the page in
  // between.
  const leaving = new Subject<never>();
  vi.spyOn(DosivantMicroservice, 'startDosivantDecouple').mockReturnValue(leaving);
  const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  const open = vi.spyOn(NavigationService, 'getCurrentRouteName').mockReturnValue('TankPass');
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [authSlice, demoSlice, notificationsSlice] }, frame, laundryFeatures]);
  store.dispatch(tankPassSlice.actions.startDosivantDecouple({ macAddress: 'a', serialNumber: 's' }));
  // The page may only change once the epic has subscribed, as the case to cover is a failure that
  // arrives while the request is running.
  await vi.waitFor(() => expect(leaving.observed).toBe(true));

  // The epic reads the route when the error arrives, not when the request starts, so this value
  // decides between the redeem page and the notice.
  open.mockReturnValue(page);
  leaving.error(new Error('cut'));
  const notice = notificationsSlice.selectors.getActiveNotification(store.getState())?.type;
  expect({ opened: navigate.mock.calls.map(([route]) => route), notice }).toEqual(told);
});

test('the tanks open for their washer, but not while another page asks about unsaved changes', async () => {
  const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice, notificationsSlice] }, frame, laundryFeatures]);
  const washer = { macAddress: 'a', serialNumber: 's', applianceTypeName: 'WM' } as const;
  store.dispatch(appliancesSlice.actions.storeAppliances([washer]));
  await store.loadLogic(laundryFeatures.name);
  // The event is for appliance a in both rounds. While b is active nothing may open; once a is
  // active the page opens. The active id doubles as the selected tank, so the expected call also
  // shows which round caused it.
  for (const active of ['b', 'a']) {
    store.dispatch(appliancesSlice.actions.setActiveApplianceId(active));
    const tanks = { applianceId: 'a', selectedTank: active };
    store.dispatch(notificationsSlice.actions.startDosivantTankExhausted(tanks));
  }
  expect(navigate.mock.calls).toEqual([['TankPass', { activeApplianceId: 'a', selectedTank: 'a' }]]);
});
