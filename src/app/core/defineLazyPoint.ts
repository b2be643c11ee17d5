import { logger } from './logger';
import type { Contribution } from './points';

interface LazyEntry<Value, Key> {
  /** The keys that the entry is for, mostly appliance types. Without any it's for all keys. */
  for?: readonly Key[];
  load(): Promise<Value>;
}

export interface LazyPoint<Value, Key extends string = string> {
  with(entry: LazyEntry<Value, Key>): Contribution;
  /** Loads the entry for this key, else one that is for all keys. Rejects when its code can't be loaded. */
  load(key?: Key): Promise<Value | undefined>;
  /** Loads every entry for the key, in the order of the subsystems. One that can't be loaded is left out. */
  loadAll(key?: Key): Promise<Value[]>;
  /** Whether there is an entry that `load` would return. */
  has(key?: Key): boolean;
  /** The entry, if `load` has already loaded it. */
  peek(key?: Key): Value | undefined;
}

interface LazyPointOptions {
  /** Loads the late slices and epics of its subsystem first, as a screen does. Not for what the home shows. */
  withLogic?: boolean;
}

/** A point whose entries are loaded on first use. After a failure the next call tries again. */
export function defineLazyPoint<Value, Key extends string = string>(
  name: string,
  { withLogic = false }: LazyPointOptions = {},
): LazyPoint<Value, Key> {
  type Entry = LazyEntry<Value, Key>;
  const entries = new Map<Entry, (() => Promise<void>) | undefined>();
  const loaded = new Map<Entry, Value>();

  const meantFor = (key?: Key) =>
    [...entries.keys()].filter((entry) => !entry.for || (key !== undefined && entry.for.includes(key)));

  function chosenFor(key?: Key) {
    const meant = meantFor(key);
    return meant.find((entry) => entry.for) ?? meant[0];
  }

  async function loadEntry(entry: Entry) {
    try {
      const [value] = await Promise.all([loaded.get(entry) ?? entry.load(), entries.get(entry)?.()]);
      loaded.set(entry, value);
      return value;
    } catch (error) {
      logger.error(`[${name}] an entry could not be loaded`, error);
      throw error;
    }
  }

  return {
    with: (entry) => ({ bring: (loadOwnLogic) => void entries.set(entry, withLogic ? loadOwnLogic : undefined) }),
    async load(key) {
      const entry = chosenFor(key);
      return entry && loadEntry(entry);
    },
    async loadAll(key) {
      const results = await Promise.allSettled(meantFor(key).map(loadEntry));
      return results.flatMap((result) => (result.status === 'fulfilled' ? [result.value] : []));
    },
    has: (key) => chosenFor(key) !== undefined,
    peek(key) {
      const entry = chosenFor(key);
      return entry && loaded.get(entry);
    },
  };
}
