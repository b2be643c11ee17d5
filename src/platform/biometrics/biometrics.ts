import { canUseBiometricAuthentication, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { Biometrics } from './types';

/** The key of a dummy value. Reading it requires the owner's fingerprint or face. */
const KEY = 'kuv.owner';
const options = (authenticationPrompt: string) => ({
  requireAuthentication: true,
  authenticationPrompt,
  keychainService: KEY,
});

const confirm = async (question: string) => (await getItemAsync(KEY, options(question)).catch(() => null)) !== null;

export const biometrics: Biometrics = {
  isAvailable: canUseBiometricAuthentication,
  confirm,
  async enable(question) {
    try {
      await setItemAsync(KEY, '1', options(question));
      return await confirm(question);
    } catch {
      return false;
    }
  },
  disable: () => deleteItemAsync(KEY, { keychainService: KEY }),
};
