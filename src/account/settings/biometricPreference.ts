import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import type { AppThunk } from '@/app/core/storeHandle';
import { translate } from '@/app/core/translate';
import { appState } from '@/platform/app-state/appState';
import { biometrics } from '@/platform/biometrics/biometrics';
import { storage } from '@/platform/storage/storage';
import { authSlice } from '../state/authSlice';

const question = () => translate('CIAM.BIOMETRICS.QUESTION');

/**
 * Switches the biometric check at the start on or off. It's only on after a successful check: without one, such as after
 * all fingerprints were deleted, every start would be refused.
 */
export const setBioAuthPreference =
  (isWanted: boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isOn = isWanted && (await biometrics.enable(question()));
    if (!isOn) await biometrics.disable();
    await storage.setItem(AsyncStorageKeys.BIOMETRIC_AUTH_PREFERENCE, JSON.stringify(isOn));
    dispatch(authSlice.actions.setBiometricPreference(isOn));
  };

const whenInFront = () =>
  new Promise<void>((resolve) => {
    if (appState.isActive()) return resolve();
    const leave = appState.subscribe((isActive) => {
      if (!isActive) return;
      leave();
      resolve();
    });
  });

/** Whether a stored session may be restored: no check is enabled, or the check has just succeeded. */
export async function mayEnter(): Promise<boolean> {
  const isWanted = (await storage.getItem(AsyncStorageKeys.BIOMETRIC_AUTH_PREFERENCE)) === 'true';
  if (!isWanted) return true;
  // The system also starts the app in the background, where every check fails: for an arrival at a watched place.
  await whenInFront();
  return biometrics.confirm(question());
}
