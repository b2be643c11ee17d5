import { cryptography } from '@/platform/crypto/cryptography';
import { secureStorage } from '@/platform/secure-storage/secureStorage';
import type { SecureStorage } from '@/platform/secure-storage/types';
import { storage } from '@/platform/storage/storage';
import { AuthDataService } from './AuthDataService';

/** The key of who is signed in now, which doesn't tell who that is. All who try the demo are one person. */
async function ownKey(name: string) {
  const person = AuthDataService.getInstance().getAuthData()?.sfPersonAccountId ?? '';
  const mark = (await cryptography.sha256(person)).slice(0, 8);
  return `kuv.${name}.${Array.from(mark, (byte) => byte.toString(16).padStart(2, '0')).join('')}`;
}

function personalIn(place: SecureStorage) {
  let last: Promise<unknown> = Promise.resolve();

  /** What was asked for first is done first, and for the person who asked. */
  function inTurn<T>(name: string, work: (key: string) => Promise<T>): Promise<T> {
    const result = Promise.all([ownKey(name), last]).then(([key]) => work(key));
    last = result.catch(() => {});
    return result;
  }

  /** A damaged value counts as none. */
  async function read<T>(key: string): Promise<T | undefined> {
    const text = await place.getItem(key);
    try {
      return (JSON.parse(text ?? 'null') as T | null) ?? undefined;
    } catch {
      return undefined;
    }
  }

  const write = (key: string, value: unknown) =>
    value === undefined ? place.removeItem(key) : place.setItem(key, JSON.stringify(value));

  /** A name is made of letters and dots. */
  return <T>(name: string) => ({
    get: () => inTurn(name, read<T>),
    set: (value: T | undefined) => inTurn(name, (key) => write(key, value)),
    /** Builds on what is stored, and answers with the result once that is stored. */
    change: (edit: (value: T | undefined) => T) =>
      inTurn(name, async (key) => {
        const value = edit(await read<T>(key));
        await write(key, value);
        return value;
      }),
  });
}

/** A value on this device that belongs to its person: it outlives a sign-out, and nobody else finds it. */
export const personalValue = personalIn(storage);

/** The same in the secure storage, for what tells of a person's life. */
export const personalSecret = personalIn(secureStorage);
