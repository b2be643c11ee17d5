import { beforeEach, expect, test, vi } from 'vitest';
import { secureStorage } from './secureStorage.ts';
import { secureStorage as inBrowser } from './secureStorage.web.ts';

/** The phone's keychain, and how many changes it takes before the app is ended. */
const phone = vi.hoisted(() => ({ entries: new Map<string, string>(), changesLeft: Infinity }));

vi.mock('expo-secure-store', () => {
  const change = async (act: () => void) => {
    if (phone.changesLeft-- <= 0) throw new Error('The app has ended');
    act();
  };
  return {
    AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 1,
    getItemAsync: async (key: string) => phone.entries.get(key) ?? null,
    setItemAsync: (key: string, value: string) => change(() => phone.entries.set(key, value)),
    deleteItemAsync: (key: string) => change(() => phone.entries.delete(key)),
  };
});

beforeEach(() => {
  phone.entries.clear();
  phone.changesLeft = Infinity;
});

const [old, long, short] = ['o'.repeat(5000), 'l'.repeat(9000), 's'];

test('an app that is ended while it stores a value has the old or the new one, and leaves nothing after its deletion', async () => {
  for (let changes = 0; changes < 12; changes += 1) {
    await secureStorage.setItem('session', old);
    phone.changesLeft = changes;
    await secureStorage.setItem('session', long).catch(() => undefined);
    phone.changesLeft = Infinity;
    expect([old, long]).toContain(await secureStorage.getItem('session'));
    await secureStorage.setItem('session', short);
    expect(await secureStorage.getItem('session')).toBe(short);
    await secureStorage.removeItem('session');
    expect([...phone.entries]).toEqual([]);
  }
});

test.each([
  ['phone', secureStorage],
  ['browser', inBrowser],
])('a value that a %s is storing does not outlive its deletion', async (_, place) => {
  await Promise.all([place.setItem('session', long), place.removeItem('session')]);
  expect(await place.getItem('session')).toBeNull();
});
