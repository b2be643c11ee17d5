/*
 * Checks when NotificationCommon hands a notice on and when it draws the offline message. Both
 * tests fill a real store through slice actions, draw the component and look at mocked
 * collaborators instead of markup. Demo mode replaces the sign-in, without which the component
 * draws nothing.
 */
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
import { OfflineApplianceNotification } from './OfflineApplianceNotification';

// Without a factory each export becomes an empty mock: the calls are recorded, but no popup is
// requested and the notice stays active between the two drawings.
vi.mock('../useShownNotice');
vi.mock(import('./OfflineApplianceNotification'), () => ({
  OfflineApplianceNotification: vi.fn<() => null>(() => null),
}));

test('a notice that has started the app waits for the list of appliances, and is then shown by its family', async () => {
  const store = createKuvStore();
  store.register([{ name: 'demo', slices: [demoSlice] }, ...subsystems]);
  store.dispatch(demoSlice.actions.setDemo(true));
  const notice = { type: 'END_CYCLE', macAddress: 'a', uiType: 'IMMERSIVE_POPUP' } as const;
  store.dispatch(notificationsSlice.actions.storeActiveNotification(notice));
  // Loaded beforehand, so that the finder's own loading can't be the reason why nothing is drawn
  // below.
  await noticeFinders.load('WM');
  const page = <NotificationCommon authLoading={false} translationsLoading={false} />;
  // Without a connection the stored list comes a moment later.
  store.dispatch(appliancesSlice.actions.setHttpError(true));
  drawOnce(store, page);
  // The error doesn't count as a loaded list: the notice names an appliance whose type is still
  // due.
  expect(useShownNotice).not.toHaveBeenCalled();

  store.dispatch(appliancesSlice.actions.storeAppliances([{ macAddress: 'a', applianceTypeName: 'WM' }]));
  drawOnce(store, page);
  expect(useShownNotice).toHaveBeenCalledOnce();
  // CoreNotice calls the hook with the notice alone. A function as the second argument therefore
  // proves that the family's component was chosen.
  expect(vi.mocked(useShownNotice).mock.lastCall?.[1]).toBeTypeOf('function');
});

test('an offline machine of the tank pass is told until it’s connected again', () => {
  const store = createKuvStore();
  store.register([{ name: 'demo', slices: [demoSlice] }, ...subsystems]);
  store.dispatch(demoSlice.actions.setDemo(true));
  const { setConnectionStatus, setLastApplianceOffline, storeAppliances } = appliancesSlice.actions;
  store.dispatch(storeAppliances([{ macAddress: 'a', applianceTypeName: 'WM' }]));
  const shownWhile = (category: 'CONNECTED' | 'DISCONNECTED') => {
    store.dispatch(setConnectionStatus({ macAddress: 'a', category }));
    // Calls from the previous drawing would otherwise count for this one.
    vi.mocked(OfflineApplianceNotification).mockClear();
    drawOnce(store, <NotificationCommon authLoading={false} translationsLoading={false} />);
    return vi.mocked(OfflineApplianceNotification).mock.calls.length > 0;
  };
  store.dispatch(setLastApplianceOffline({ macAddress: 'a', status: 'DISCONNECTED', timestamp: '', isVesko: true }));
  // The offline record stays DISCONNECTED throughout. It's the appliance's own connection status
  // that hides the message in the second drawing.
  expect([shownWhile('DISCONNECTED'), shownWhile('CONNECTED')]).toEqual([true, false]);
});
