import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import type { AppThunk } from '@/app/core/storeHandle';
import { translate } from '@/app/core/translate';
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

/** Whether a stored session may be restored: no check is enabled, or the check has just succeeded. */
export async function mayEnter(): Promise<boolean> {
  const isWanted = (await storage.getItem(AsyncStorageKeys.BIOMETRIC_AUTH_PREFERENCE)) === 'true';
  return !isWanted || biometrics.confirm(question());
}
