import { afterEach, expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { biometrics } from '@/platform/biometrics/biometrics';
import { accountStartUp } from '../startUp';
import { authSlice } from '../state/authSlice';
import { mayEnter, setBioAuthPreference } from './biometricPreference';

afterEach(() => vi.restoreAllMocks());

test('the biometric check is active after it has succeeded once, until it’s switched off', async () => {
  const store = createKuvStore();
  store.register([accountStartUp]);
  const isOn = () => authSlice.selectors.getBiometricPreference(store.getState());
  const enable = vi.spyOn(biometrics, 'enable').mockResolvedValue(false);
  const confirm = vi.spyOn(biometrics, 'confirm').mockResolvedValue(false);

  await store.dispatch(setBioAuthPreference(true));
  expect([isOn(), await mayEnter(), confirm.mock.calls]).toEqual([false, true, []]);

  enable.mockResolvedValue(true);
  await store.dispatch(setBioAuthPreference(true));
  expect([isOn(), await mayEnter()]).toEqual([true, false]);
  confirm.mockResolvedValue(true);
  expect(await mayEnter()).toBe(true);

  // After the phone's fingerprints were deleted.
  enable.mockResolvedValue(false);
  await store.dispatch(setBioAuthPreference(true));
  expect([isOn(), await mayEnter()]).toEqual([false, true]);

  enable.mockResolvedValue(true);
  await store.dispatch(setBioAuthPreference(true));
  await store.dispatch(setBioAuthPreference(false));
  confirm.mockResolvedValue(false);
  expect([isOn(), await mayEnter()]).toEqual([false, true]);
});
