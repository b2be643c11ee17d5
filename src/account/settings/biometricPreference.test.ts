/*
 * Checks how the stored biometric preference decides whether mayEnter lets a session be restored.
 * The first test walks one store through switching on, failing and switching off, so its steps
 * depend on their order. The second covers a start in the background, where the question has to
 * wait until the app is in front. The platform's answers are mocked.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { createKuvStore } from '@/app/shell/store';
import { appState } from '@/platform/app-state/appState';
import { biometrics } from '@/platform/biometrics/biometrics';
import { storage } from '@/platform/storage/storage';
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
  // The empty list of calls shows that mayEnter returns before asking when enabling has failed.
  expect([isOn(), await mayEnter(), confirm.mock.calls]).toEqual([false, true, []]);

  enable.mockResolvedValue(true);
  await store.dispatch(setBioAuthPreference(true));
  // The preference is on, but confirm still answers false, so entry is refused.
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
  // A refusing check proves that mayEnter doesn't consult it once the preference is off.
  confirm.mockResolvedValue(false);
  expect([isOn(), await mayEnter()]).toEqual([false, true]);
});

test('an app that was started in the background asks once somebody opens it', async () => {
  await storage.setItem(AsyncStorageKeys.BIOMETRIC_AUTH_PREFERENCE, 'true');
  const tell: ((isActive: boolean) => void)[] = [];
  const isActive = vi.spyOn(appState, 'isActive').mockReturnValue(false);
  vi.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    tell.push(listener);
    return () => {};
  });
  // Confirming succeeds only while the app is active, so asking too early would make mayEnter
  // return false.
  vi.spyOn(biometrics, 'confirm').mockImplementation(async () => isActive());
  const entered = mayEnter();
  // mayEnter reads the storage before it subscribes, so there's no listener to call until then.
  await vi.waitFor(() => expect(tell).toHaveLength(1));
  isActive.mockReturnValue(true);
  tell[0]!(true);
  expect(await entered).toBe(true);
});
