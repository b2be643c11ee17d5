/*
 * Follows timer notifications through several starts of the app with different people. `enter`
 * stores who is signed in, builds a new store with the device epics and shows the home, which sets
 * off the clean-up; `silenced` then tells which notifications were cancelled. The steps build on
 * each other, because the stored ids live on from one start to the next.
 */
import { firstValueFrom } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { AuthDataService } from '@/account/session/AuthDataService';
import type { AuthData } from '@/account/model/AuthData';
import { Service } from '@/app/core/Service';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { createKuvStore } from '@/app/shell/store';
import { demoSlice } from '@/appliances/state/demoSlice';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { permissions } from '@/platform/permissions/permissions';
import { deviceEpics } from './deviceEpics';
import { cancelTimerNotices, scheduleTimerNotice } from './timerNotices';

vi.spyOn(permissions, 'check').mockResolvedValue('granted');
vi.spyOn(localNotifications, 'prepareChannel').mockResolvedValue();
// The title becomes the id, so the expectations can name the timers.
vi.spyOn(localNotifications, 'show').mockImplementation(async ({ title }) => title);
const cancel = vi.spyOn(localNotifications, 'cancel').mockResolvedValue();
const call = (title: string) => scheduleTimerNotice({ title, message: '', date: new Date(Date.now() + 60_000) });

const DEMO = undefined;

/** Starts the app anew, as after a sign-out or when the phone has ended it. */
async function enter(person: string | undefined) {
  const authData = person === DEMO ? undefined : ({ sfPersonAccountId: person } as AuthData);
  await firstValueFrom(AuthDataService.getInstance().updateAuthData(authData), { defaultValue: undefined });
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [demoSlice, sessionSlice], epics: deviceEpics }]);
  store.dispatch(demoSlice.actions.setDemo(person === DEMO));
  store.dispatch(sessionSlice.actions.homeShown());
}
/** What the phone doesn't call for any more. */
const silenced = async () => {
  // The clean-up runs unawaited in the epics, so it's given 50 ms, which also covers the 20 ms of
  // the slow renewal below.
  await new Promise((resolve) => setTimeout(resolve, 50));
  // `splice` empties the record, so each call tells only of what was cancelled since the one
  // before.
  return cancel.mock.calls.splice(0).flat();
};

test('a timer calls its person after a sign-out and the demo, but nobody else', async () => {
  await enter('anna');
  await Promise.all(['tea', 'beer', 'wine'].map(call));
  await cancelTimerNotices(['wine']);
  expect(await silenced()).toEqual(['wine']);

  await enter(DEMO);
  await call('tea in the demo');
  // The phone ends the app, and the demo goes on at the next start.
  await enter(DEMO);
  expect(await silenced()).toEqual([]);
  Service.destroyServices();
  // Two demo stores have been waiting for the end of the session, so the same id may turn up more
  // than once.
  expect(await silenced()).toContain('tea in the demo');

  await enter('anna');
  expect(await silenced()).toEqual([]);
  // What is cancelled before the phone has renewed its calls comes back.
  vi.spyOn(localNotifications, 'renew').mockImplementationOnce(async () => {
    await new Promise((resolve) => setTimeout(resolve, 20));
    // Wipes whatever was cancelled too early: a clean-up that didn't wait for the renewal would be
    // missing from the record.
    cancel.mockClear();
  });
  await enter('ben');
  // Ben has no timers of his own, so all that is left on the phone's list is foreign to him. Wine
  // was cancelled by hand and the demo's tea at the end of its session.
  expect(await silenced()).toEqual(['tea', 'beer']);
});
