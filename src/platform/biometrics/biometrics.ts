import { canUseBiometricAuthentication, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { Biometrics } from './types';

/** A value that says nothing. Whoever can read it has shown the device their finger or face. */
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
