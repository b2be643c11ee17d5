import { afterEach, expect, test, vi } from 'vitest';
import { storage } from './storage.web';

/** As much of a browser's storage as holds so many letters. */
class SmallStorage {
  setItem(key: string, value: string) {
    const others = Object.entries(this).filter(([name]) => name !== key);
    if (others.concat([[key, value]]).join('').length > 100) throw new DOMException('', 'QuotaExceededError');
    Object.assign(this, { [key]: value });
  }
  removeItem(key: string) {
    Reflect.deleteProperty(this, key);
  }
}

afterEach(() => vi.unstubAllGlobals());

test('in a full browser stored answers make way for what the person has chosen', async () => {
  const local = new SmallStorage();
  vi.stubGlobal('window', { localStorage: local });
  await storage.setItem('@kuv/language', 'de');
  await storage.setItem('@cache/things?', 'x'.repeat(60));
  await storage.setItem('@kuv/state', 'y'.repeat(50));
  expect(Object.keys(local)).toEqual(['@kuv/language', '@kuv/state']);
});
