/*
 * Keeps values in the phone's storage, and makes room by deleting cached data when storing fails.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { isExpendable } from './expendable';
import type { KeyValueStorage } from './types';

export const storage: KeyValueStorage = {
  isShared: false,
  getItem: (key) => AsyncStorage.getItem(key),
  async setItem(key, value) {
    try {
      await AsyncStorage.setItem(key, value);
    } catch {
      // Whatever the failure was, there is one more attempt. If that fails, too, the caller gets
      // the error.
      await AsyncStorage.multiRemove((await AsyncStorage.getAllKeys()).filter(isExpendable));
      await AsyncStorage.setItem(key, value);
    }
  },
  removeItem: (key) => AsyncStorage.removeItem(key),
  getAllKeys: () => AsyncStorage.getAllKeys(),
};
