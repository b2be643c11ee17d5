/*
 * Locks a session whose stored owner is anna, lets anna sign in again and checks which notice is
 * active afterwards. The store starts with the account's part only; the notices' slice comes
 * through the loader set here.
 */
import { firstValueFrom } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { bringSubsystems, setSubsystemLoader } from '@/app/core/session';
import { createKuvStore } from '@/app/shell/store';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { biometrics } from '@/platform/biometrics/biometrics';
import type { UserInfo } from '../model/AuthData';
import { accountStartUp } from '../startUp';
import { authSlice } from '../state/authSlice';
import { takeOverLocked } from './lockedSession';
import { UserInfoDataStore } from './UserInfoDataStore';

const anna = { sfPersonAccountId: 'anna' } as UserInfo;

test.each([
  [true, undefined],
  [false, 'BIOMETRICS_OFF'],
])(
  'who signs in to a locked session is told if the phone won’t check them any more (it will: %s)',
  async (isEnabled, told) => {
    // As after a start that has only led to the sign-in.
    const store = createKuvStore();
    store.register([accountStartUp]);
    setSubsystemLoader(async () => store.register([{ name: 'notices', slices: [notificationsSlice] }]));
    // `takeOverLocked` compares this stored id with the one that signs in. As they match, it
    // unlocks the session instead of leaving it.
    await firstValueFrom(UserInfoDataStore.getInstance().updateUserInfoData(anna), { defaultValue: undefined });
    vi.spyOn(biometrics, 'enable').mockResolvedValue(isEnabled);
    store.dispatch(authSlice.actions.setLocked(true));
    await store.dispatch(takeOverLocked(anna));
    // If the check stays enabled, `takeOverLocked` returns before it brings the subsystems, so the
    // slice read below has to be brought here.
    await bringSubsystems();
    expect(notificationsSlice.selectors.getActiveNotification(store.getState())?.type).toBe(told);
  },
);
