import { expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { subsystems } from '@/app/shell/subsystems';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { noticeFinders } from '../../noticeFinders';
import { notificationsSlice } from '../../state/notificationsSlice';
import { useShownNotice } from '../useShownNotice';
import { NotificationCommon } from './NotificationCommon';

vi.mock('../useShownNotice');

test('a notice that has started the app waits for the list of appliances, and is then shown by its family', async () => {
  const store = createKuvStore();
  store.register([{ name: 'demo', slices: [demoSlice] }, ...subsystems]);
  store.dispatch(demoSlice.actions.setDemo(true));
  const notice = { type: 'END_CYCLE', macAddress: 'a', uiType: 'IMMERSIVE_POPUP' } as const;
  store.dispatch(notificationsSlice.actions.storeActiveNotification(notice));
  await noticeFinders.load('WM');
  const page = <NotificationCommon authLoading={false} translationsLoading={false} />;
  // Without a connection the stored list comes a moment later.
  store.dispatch(appliancesSlice.actions.setHttpError(true));
  drawOnce(store, page);
  expect(useShownNotice).not.toHaveBeenCalled();

  store.dispatch(appliancesSlice.actions.storeAppliances([{ macAddress: 'a', applianceTypeName: 'WM' }]));
  drawOnce(store, page);
  expect(useShownNotice).toHaveBeenCalledOnce();
  expect(vi.mocked(useShownNotice).mock.lastCall?.[1]).toBeTypeOf('function');
});
