/*
 * Runs the real storage modules over a fake of the phone's keychains, whose entries outlive a
 * restart of the app. The tests choose which keychains are broken and after how many changes the
 * app ends, then look at what a freshly loaded module still finds. The last test also covers the
 * browser's storage.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { secureStorage } from './secureStorage.ts';
import { secureStorage as inBrowser } from './secureStorage.web.ts';

/** The phone's keychains, those that an update has broken, and how many changes they take before the app is ended. */
const phone = vi.hoisted(() => ({
  entries: new Map<string, string>(),
  broken: new Set<string>(),
  changesLeft: Infinity,
}));

vi.mock('expo-secure-store', () => {
  type Options = { keychainService?: string };
  const change = async (act: () => void) => {
    // Writes and deletions count, reads don't. Once none is left, those to the second keychain
    // fail as well.
    if (phone.changesLeft-- <= 0) throw new Error('The app has ended');
    act();
  };
  const entryOf = (key: string, { keychainService = 'usual' }: Options = {}) => `${keychainService}-${key}`;
  const unlock = ({ keychainService = 'usual' }: Options = {}) => {
    if (phone.broken.has(keychainService)) throw new Error('The key can’t be used');
  };
  return {
    AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 1,
    getItemAsync: async (key: string, options?: Options) => {
      const entry = phone.entries.get(entryOf(key, options));
      // A missing entry is null even if the key is broken, which is what ends the search for
      // leftover parts.
      if (entry !== undefined) unlock(options);
      return entry ?? null;
    },
    setItemAsync: (key: string, value: string, options?: Options) =>
      change(() => {
        unlock(options);
        phone.entries.set(entryOf(key, options), value);
      }),
    // Deleting needs no key, so a broken keychain can still be emptied.
    deleteItemAsync: (key: string, options?: Options) => change(() => phone.entries.delete(entryOf(key, options))),
  };
});

beforeEach(() => {
  phone.entries.clear();
  phone.broken.clear();
  phone.changesLeft = Infinity;
});

async function startAnew() {
  // The new module starts with an empty memory, as after a restart, while `phone` keeps its
  // entries.
  vi.resetModules();
  return (await import('./secureStorage.ts')).secureStorage;
}

/**
 * In chunks of 1800 characters these take 3, 5 and 1 parts.
 */
const [old, long, short] = ['o'.repeat(5000), 'l'.repeat(9000), 's'];

test('an app that is ended while it stores a value has the old or the new one, and leaves nothing after its deletion', async () => {
  // Replacing `old` by `long` takes 10 changes: 5 new parts, the entry that points to them, 3
  // former parts and a deletion in the second keychain. So up to 5 changes leave the old value,
  // and from 6 on it's the new one.
  for (let changes = 0; changes < 12; changes += 1) {
    await secureStorage.setItem('session', old);
    phone.changesLeft = changes;
    await secureStorage.setItem('session', long);
    phone.changesLeft = Infinity;
    const later = await startAnew();
    expect([old, long]).toContain(await later.getItem('session'));
    await later.setItem('session', short);
    expect(await later.getItem('session')).toBe(short);
    await later.removeItem('session');
    expect([...phone.entries]).toEqual([]);
  }
});

test('a phone that has broken its key keeps a new session, and what the key has locked is given up only then', async () => {
  await secureStorage.setItem('session', old);
  await secureStorage.setItem('filter', short);
  phone.broken.add('usual');
  let storage = await startAnew();
  await expect(storage.getItem('session')).rejects.toThrow('key');
  await storage.setItem('session', long);
  for (const next of [storage, await startAnew()]) {
    storage = next;
    // The session has to be read first: finding it in the second keychain is what makes the locked
    // filter null instead of an error.
    expect([await storage.getItem('session'), await storage.getItem('filter')]).toEqual([long, null]);
  }

  // The second key breaks, too: what's left is the app's memory.
  phone.broken.add('kuv.second');
  await storage.setItem('session', short);
  expect(await storage.getItem('session')).toBe(short);

  phone.broken.clear();
  await storage.setItem('session', old);
  expect(await (await startAnew()).getItem('session')).toBe(old);

  phone.broken.add('usual');
  await Promise.all([storage.removeItem('session'), storage.removeItem('filter')]);
  expect([...phone.entries]).toEqual([]);
});

test.each([
  ['phone', secureStorage],
  ['browser', inBrowser],
])('a value that a %s is storing does not outlive its deletion', async (_, place) => {
  // Both start at once, so the deletion comes last only because calls about one key take turns.
  await Promise.all([place.setItem('session', long), place.removeItem('session')]);
  expect(await place.getItem('session')).toBeNull();
});
