import { firstValueFrom } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { biometrics } from '@/platform/biometrics/biometrics';
import type { UserInfo } from '../model/AuthData';
import { accountStartUp } from '../startUp';
import { authSlice } from '../state/authSlice';
import { takeOverLocked } from './lockedSession';
import { UserInfoDataStore } from './UserInfoDataStore';

test('who signs in to a locked session is told if the phone refuses to check them from now on', async () => {
  const store = createKuvStore();
  store.register([accountStartUp, { name: 'notices', slices: [notificationsSlice] }]);
  const anna = { sfPersonAccountId: 'anna' } as UserInfo;
  await firstValueFrom(UserInfoDataStore.getInstance().updateUserInfoData(anna), { defaultValue: undefined });
  const enable = vi.spyOn(biometrics, 'enable');
  const enter = async (isEnabled: boolean) => {
    enable.mockResolvedValue(isEnabled);
    store.dispatch(authSlice.actions.setLocked(true));
    await store.dispatch(takeOverLocked(anna));
    return notificationsSlice.selectors.getActiveNotification(store.getState())?.type;
  };
  expect([await enter(true), await enter(false)]).toEqual([undefined, 'BIOMETRICS_OFF']);
});
