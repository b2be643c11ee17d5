import { expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { useShownNotice } from '@/notifications/manager/useShownNotice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { ProbeNotice } from './ProbeNotice';
import { accessoriesSlice } from './state/accessoriesSlice';

vi.mock('@/notifications/manager/useShownNotice', () => ({ useShownNotice: vi.fn<typeof useShownNotice>() }));

test('once the probe is in other food, nobody is offered to keep measuring with the last goal', () => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [notificationsSlice, accessoriesSlice] }]);
  const isOutdated = () => {
    const notice = notificationsSlice.selectors.getActiveNotification(store.getState())!;
    drawOnce(store, <ProbeNotice notice={notice} />);
    return vi.mocked(useShownNotice).mock.lastCall?.[2];
  };
  const call = (type: string, macAddress: string) =>
    store.dispatch(notificationsSlice.actions.storeActiveNotification({ type, macAddress, title: type }));
  call('PROBE_finalTarget', 'one');
  call('PROBE_nextDish', 'other');
  expect(isOutdated()).toBe(false);
  call('PROBE_nextDish', 'one');
  expect(isOutdated()).toBe(true);
  store.dispatch(notificationsSlice.actions.clearActiveNotification());
  expect(isOutdated()).toBe(false);
});
