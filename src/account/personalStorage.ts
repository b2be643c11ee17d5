import { cryptography } from '@/platform/crypto/cryptography';
import { secureStorage } from '@/platform/secure-storage/secureStorage';
import type { SecureStorage } from '@/platform/secure-storage/types';
import { storage } from '@/platform/storage/storage';
import { AuthDataService } from './AuthDataService';

const signedIn = () => AuthDataService.getInstance().getAuthData()?.sfPersonAccountId ?? '';

/** The key of who is signed in now, which doesn't tell who that is. All who try the demo are one person. */
async function ownKey(name: string) {
  const mark = (await cryptography.sha256(signedIn())).slice(0, 8);
  return `kuv.${name}.${Array.from(mark, (byte) => byte.toString(16).padStart(2, '0')).join('')}`;
}

function valuesIn(place: SecureStorage, keyOf: (name: string) => string | Promise<string>) {
  let last: Promise<unknown> = Promise.resolve();

  /** What was asked for first is done first, and for the person who asked. */
  function inTurn<T>(name: string, work: (key: string) => Promise<T>): Promise<T> {
    const result = Promise.all([keyOf(name), last]).then(([key]) => work(key));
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
export const personalValue = valuesIn(storage, ownKey);

const secretUnder = valuesIn(secureStorage, (key) => key);

/** For what tells of a person's life. Only they read it, but its key is the same for all: it can be erased without them. */
export function sessionSecret<T>(key: string) {
  const secret = secretUnder<{ person: string; value: T }>(key);
  return {
    async get() {
      const person = signedIn();
      const kept = await secret.get();
      return kept?.person === person ? kept.value : undefined;
    },
    set: (value: T | undefined) => secret.set(value === undefined ? undefined : { person: signedIn(), value }),
  };
}
