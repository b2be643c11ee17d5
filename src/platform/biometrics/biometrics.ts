import { canUseBiometricAuthentication, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { IS_IOS } from '../platformFlags';
import type { Biometrics } from './types';

/** The key of a dummy value. Reading it requires the owner's fingerprint or face. */
const KEY = 'kuv.owner';
const options = (authenticationPrompt: string) => ({
  requireAuthentication: true,
  authenticationPrompt,
  keychainService: KEY,
});

const disable = () => deleteItemAsync(KEY, { keychainService: KEY });
const confirm = async (question: string) => (await getItemAsync(KEY, options(question)).catch(() => null)) !== null;

export const biometrics: Biometrics = {
  isAvailable: canUseBiometricAuthentication,
  confirm,
  async enable(question) {
    try {
      // An iPhone would only change an older value, which a new finger or face has locked for good.
      await disable();
      await setItemAsync(KEY, '1', options(question));
      // Android has already asked.
      return !IS_IOS || (await confirm(question));
    } catch {
      return false;
    }
  },
  disable,
};
