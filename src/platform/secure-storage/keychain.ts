import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { SecureStorage } from './types';

// Keychains limit a value to some 2 kB, and a session with its tokens is longer.
const CHUNK = 1800;
type Parts = 'a' | 'b';
const partOf = (key: string, parts: Parts, index: number) => `${key}.${parts}${index}`;

/** One of the phone's keychains: the usual one, or another by its name, for which Android makes a key of its own. */
export function keychain(name?: string): SecureStorage {
  const options = {
    // Readable while the phone is locked: geofencing events are handled in the background.
    keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
    ...(name && { keychainService: name }),
  };
  const read = (entry: string) => getItemAsync(entry, options);
  const write = (entry: string, text: string) => setItemAsync(entry, text, options);
  const remove = (entry: string) => deleteItemAsync(entry, options);

  /** From the last one on: whatever an ended app leaves behind is still found from the first one on. */
  async function removeFrom(key: string, parts: Parts, index: number): Promise<void> {
    const part = partOf(key, parts, index);
    // What can't be read is there, too. It's deleted at once, so that this ends if nothing works.
    if ((await read(part).catch(() => remove(part))) === null) return;
    await removeFrom(key, parts, index + 1);
    await remove(part);
  }

  /** The entry that tells where the value's parts are, such as "b3". */
  async function findParts(key: string): Promise<{ parts: Parts; count: number } | undefined> {
    const [, parts, count] = /^([ab])(\d+)$/.exec((await read(key)) ?? '') ?? [];
    return parts ? { parts: parts as Parts, count: Number(count) } : undefined;
  }

  return {
    async getItem(key) {
      const { parts = 'a', count = 0 } = (await findParts(key)) ?? {};
      if (!count) return null;
      const texts = await Promise.all(Array.from({ length: count }, (_, index) => read(partOf(key, parts, index))));
      return texts.includes(null) ? null : texts.join('');
    },
    /** The app may be ended at any moment, so the former value stays until the new one is whole. */
    async setItem(key, value) {
      const texts = value.match(new RegExp(`[^]{1,${CHUNK}}`, 'g')) ?? [''];
      const former = (await findParts(key))?.parts ?? 'b';
      const parts = former === 'a' ? 'b' : 'a';
      for (const [index, text] of texts.entries()) await write(partOf(key, parts, index), text);
      await write(key, parts + texts.length);
      await removeFrom(key, parts, texts.length);
      await removeFrom(key, former, 0);
    },
    async removeItem(key) {
      await remove(key);
      await removeFrom(key, 'a', 0);
      await removeFrom(key, 'b', 0);
    },
  };
}
