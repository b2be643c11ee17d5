import type { SecureStorage } from './types';

/** Lets calls about the same key wait for each other, since each takes several steps. */
export function inTurn(storage: SecureStorage): SecureStorage {
  const lastOf = new Map<string, Promise<unknown>>();
  function next<Result>(key: string, work: () => Promise<Result>): Promise<Result> {
    const done = (lastOf.get(key) ?? Promise.resolve()).then(work);
    lastOf.set(
      key,
      done.catch(() => {}),
    );
    return done;
  }
  return {
    getItem: (key) => next(key, () => storage.getItem(key)),
    setItem: (key, value) => next(key, () => storage.setItem(key, value)),
    removeItem: (key) => next(key, () => storage.removeItem(key)),
  };
}
