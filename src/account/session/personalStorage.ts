import { hexOf } from '@/app/core/hexOf';
import { cryptography } from '@/platform/crypto/cryptography';
import { secureStorage } from '@/platform/secure-storage/secureStorage';
import type { SecureStorage } from '@/platform/secure-storage/types';
import { storage } from '@/platform/storage/storage';
import { AuthDataService } from './AuthDataService';

const signedIn = () => AuthDataService.getInstance().getAuthData()?.sfPersonAccountId ?? '';

/** The storage key for the current person: it doesn't reveal who that is. All people in the demo share one. */
async function ownKey(name: string) {
  const mark = (await cryptography.sha256(signedIn())).slice(0, 8);
  return `kuv.${name}.${hexOf(mark)}`;
}

function valuesIn(place: SecureStorage, keyOf: (name: string) => string | Promise<string>) {
  let last: Promise<unknown> = Promise.resolve();

  /**
   * Queues the operations by name. The key is determined at the call, so that a queued one still belongs to the person
   * who triggered it. So an epic that only stores a value is `sideBySide`: `inTurn` would drop the last one at a sign-out.
   */
  function inTurn<T>(name: string, work: (key: string) => Promise<T>): Promise<T> {
    const result = Promise.all([keyOf(name), last]).then(([key]) => work(key));
    last = result.catch(() => {});
    return result;
  }

  /** A damaged value is ignored. */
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
    /** Updates the stored value, and resolves with the result after it has been stored. */
    change: (edit: (value: T | undefined) => T) =>
      inTurn(name, async (key) => {
        const value = edit(await read<T>(key));
        await write(key, value);
        return value;
      }),
  });
}

/** A value on this device that belongs to one person: it's kept after a sign-out, and can't be read by anybody else. */
export const personalValue = valuesIn(storage, ownKey);

/** The same for sensitive data. */
export const personalSecret = valuesIn(secureStorage, ownKey);

/** A value for whoever is signed in. If it has to go at the sign-out, its key is one of those that `leaveSession` deletes. */
export const deviceValue = valuesIn(storage, (key) => key);

/** The same for sensitive data. */
export const deviceSecret = valuesIn(secureStorage, (key) => key);

/**
 * For sensitive data about a person. Only they can read it, but the key is the same for everybody, so that it can be
 * deleted without them.
 */
export function sessionSecret<T>(key: string) {
  const secret = deviceSecret<{ person: string; value: T }>(key);
  return {
    async get() {
      const person = signedIn();
      const kept = await secret.get();
      return kept?.person === person ? kept.value : undefined;
    },
    set: (value: T | undefined) => secret.set(value === undefined ? undefined : { person: signedIn(), value }),
  };
}
