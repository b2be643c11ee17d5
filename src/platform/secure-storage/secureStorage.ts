import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { inTurn } from './inTurn';
import type { SecureStorage } from './types';

// Keychains limit a value to some 2 kB, and a session with its tokens is longer.
const CHUNK = 1800;
type Parts = 'a' | 'b';
const partOf = (key: string, parts: Parts, index: number) => `${key}.${parts}${index}`;

/** Readable while the phone is locked: geofencing events are handled in the background. */
const access = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** From the last one on: whatever an ended app leaves behind is still found from the first one on. */
async function removeFrom(key: string, parts: Parts, index: number): Promise<void> {
  if ((await getItemAsync(partOf(key, parts, index))) === null) return;
  await removeFrom(key, parts, index + 1);
  await deleteItemAsync(partOf(key, parts, index));
}

/** The entry that tells where the value's parts are, such as "b3". */
async function findParts(key: string): Promise<{ parts: Parts; count: number } | undefined> {
  const [, parts, count] = /^([ab])(\d+)$/.exec((await getItemAsync(key)) ?? '') ?? [];
  return parts ? { parts: parts as Parts, count: Number(count) } : undefined;
}

export const secureStorage: SecureStorage = {
  getItem: (key) =>
    inTurn(key, async () => {
      const { parts = 'a', count = 0 } = (await findParts(key)) ?? {};
      if (!count) return null;
      const texts = await Promise.all(
        Array.from({ length: count }, (_, index) => getItemAsync(partOf(key, parts, index))),
      );
      return texts.includes(null) ? null : texts.join('');
    }),
  /** The app may be ended at any moment, so the former value stays until the new one is whole. */
  setItem: (key, value) =>
    inTurn(key, async () => {
      const texts = value.match(new RegExp(`[^]{1,${CHUNK}}`, 'g')) ?? [''];
      const former = (await findParts(key))?.parts ?? 'b';
      const parts = former === 'a' ? 'b' : 'a';
      for (const [index, text] of texts.entries()) await setItemAsync(partOf(key, parts, index), text, access);
      await setItemAsync(key, parts + texts.length, access);
      await removeFrom(key, parts, texts.length);
      await removeFrom(key, former, 0);
    }),
  removeItem: (key) =>
    inTurn(key, async () => {
      await deleteItemAsync(key);
      await removeFrom(key, 'a', 0);
      await removeFrom(key, 'b', 0);
    }),
};
