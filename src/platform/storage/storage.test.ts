/*
 * Fills a small fake of the browser's storage to check that cached data makes way for settings.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { storage } from './storage.web';

/** A fake of the browser's storage with a limited number of characters. */
class SmallStorage {
  setItem(key: string, value: string) {
    // The key's former value doesn't count, since it's replaced.
    const others = Object.entries(this).filter(([name]) => name !== key);
    if (others.concat([[key, value]]).join('').length > 100) throw new DOMException('', 'QuotaExceededError');
    // Values become the object's own properties, so `Object.keys` lists them as it does for the
    // real storage.
    Object.assign(this, { [key]: value });
  }
  removeItem(key: string) {
    Reflect.deleteProperty(this, key);
  }
}

afterEach(() => vi.unstubAllGlobals());

test('when the browser’s storage is full, cached responses are deleted to save the person’s settings', async () => {
  const local = new SmallStorage();
  vi.stubGlobal('window', { localStorage: local });
  await storage.setItem('@kuv/language', 'de');
  await storage.setItem('@cache/things?', 'x'.repeat(60));
  // With their commas the first two entries take 16 and 75 characters and this one 61, so it fits
  // only without the cached one.
  await storage.setItem('@kuv/state', 'y'.repeat(50));
  expect(Object.keys(local)).toEqual(['@kuv/language', '@kuv/state']);
});
