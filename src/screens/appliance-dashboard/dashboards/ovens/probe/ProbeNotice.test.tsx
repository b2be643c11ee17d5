/*
 * Checks when a probe's notice counts as outdated, using a real store and a mocked
 * `useShownNotice`. Each check draws `ProbeNotice` for the active notice and reads the verdict
 * that it hands to the hook, so no popup is needed.
 */
import { expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { useShownNotice } from '@/notifications/manager/useShownNotice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import type { LastScan } from './model/Probe';
import { ProbeNotice } from './ProbeNotice';
import { accessoriesSlice, probeActions } from './state/accessoriesSlice';

vi.mock('@/notifications/manager/useShownNotice', () => ({ useShownNotice: vi.fn<typeof useShownNotice>() }));

function openNotices() {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [notificationsSlice, accessoriesSlice] }]);
  // The verdict is the hook's third argument. Each call draws anew, so it reflects the state at
  // that moment; a notice must be active.
  const isOutdated = () => {
    const notice = notificationsSlice.selectors.getActiveNotification(store.getState())!;
    drawOnce(store, <ProbeNotice notice={notice} />);
    return vi.mocked(useShownNotice).mock.lastCall?.[2];
  };
  const call = (type: string, macAddress: string) =>
    store.dispatch(notificationsSlice.actions.storeActiveNotification({ type, macAddress, title: type }));
  return { store, isOutdated, call };
}

test('once the probe is in other food, nobody is offered to keep measuring with the last goal', () => {
  const { store, isOutdated, call } = openNotices();
  call('PROBE_finalTarget', 'one');
  // The first notice stays active while later ones wait. A next dish for "other" leaves it alone,
  // and only the one for "one" outdates it.
  call('PROBE_nextDish', 'other');
  expect(isOutdated()).toBe(false);
  call('PROBE_nextDish', 'one');
  expect(isOutdated()).toBe(true);
  // Now a waiting `PROBE_nextDish` becomes active, and it must not outdate itself.
  store.dispatch(notificationsSlice.actions.clearActiveNotification());
  expect(isOutdated()).toBe(false);
});

test('“No word from the probe” closes once that tells a temperature, and not by what a broken sensor sends', () => {
  const { store, isOutdated, call } = openNotices();
  const hear = (scan: LastScan) => store.dispatch(probeActions.storeLastScan({ id: 'one', scan }));
  call('PROBE_unheard', 'one');
  // A scan with just an error does not count as hearing the probe; the 40 degrees below do.
  hear({ error: 'probeOpenFailure' });
  expect(isOutdated()).toBe(false);
  hear({ temperature: 40 });
  expect(isOutdated()).toBe(true);
});
