import { inTurn } from './inTurn';
import { keychain } from './keychain';

const usual = keychain();
/** An update of Android may break the key of a keychain for good. What that one refuses to store goes to this one. */
const second = keychain('kuv.second');
/** For what neither stores: it lasts until the app ends. */
const memory = new Map<string, string>();
/** Whether anything had to be stored elsewhere, now or in an earlier run of the app. */
let isReplaced = false;

async function find(key: string) {
  const kept = memory.get(key) ?? (await second.getItem(key));
  if (kept === null) return usual.getItem(key);
  isReplaced = true;
  return kept;
}

export const secureStorage = inTurn({
  getItem: (key) =>
    find(key).catch((error: unknown) => {
      // It may only be unreadable for a moment, and what's missing is given up. But a new session doesn't wait for it.
      if (!isReplaced) throw error;
      return null;
    }),
  async setItem(key, value) {
    try {
      await usual.setItem(key, value);
      await second.removeItem(key);
      memory.delete(key);
    } catch {
      isReplaced = true;
      await second.setItem(key, value).then(
        () => memory.delete(key),
        () => memory.set(key, value),
      );
    }
  },
  removeItem(key) {
    memory.delete(key);
    return second.removeItem(key).finally(() => usual.removeItem(key));
  },
});
