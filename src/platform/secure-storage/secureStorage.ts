import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { SecureStorage } from './types';

// Keychains limit a value to some 2 kB, and a session with its tokens is longer.
const CHUNK = 1800;
const partOf = (key: string, index: number) => `${key}.${index}`;

/** Readable while the phone is locked: geofencing events are handled in the background. */
const access = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

async function removeFrom(key: string, index: number): Promise<void> {
  if ((await getItemAsync(partOf(key, index))) === null) return;
  await deleteItemAsync(partOf(key, index));
  await removeFrom(key, index + 1);
}

export const secureStorage: SecureStorage = {
  async getItem(key) {
    const count = Number(await getItemAsync(key));
    if (!count) return null;
    const parts = await Promise.all(Array.from({ length: count }, (_, index) => getItemAsync(partOf(key, index))));
    return parts.includes(null) ? null : parts.join('');
  },
  async setItem(key, value) {
    const parts = value.match(new RegExp(`[^]{1,${CHUNK}}`, 'g')) ?? [''];
    await deleteItemAsync(key);
    for (const [index, part] of parts.entries()) await setItemAsync(partOf(key, index), part, access);
    await removeFrom(key, parts.length);
    await setItemAsync(key, String(parts.length), access);
  },
  async removeItem(key) {
    await deleteItemAsync(key);
    await removeFrom(key, 0);
  },
};
