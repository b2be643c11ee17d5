import { logger } from './logger';
import type { Contribution } from './points';

interface LazyEntry<Value, Key> {
  /** The keys that it's meant for, mostly types of appliance. Without any it's meant for all. */
  for?: readonly Key[];
  load(): Promise<Value>;
}

export interface LazyPoint<Value, Key extends string = string> {
  with(entry: LazyEntry<Value, Key>): Contribution;
  /** The entry that names the key, else one that is meant for all. Fails when its code doesn't come. */
  load(key?: Key): Promise<Value | undefined>;
  /** Every entry that is meant for the key, in the order of the subsystems. One that doesn't come is left out. */
  loadAll(key?: Key): Promise<Value[]>;
  /** Whether `load` has an entry to bring. */
  has(key?: Key): boolean;
  /** What `load` has brought already. */
  peek(key?: Key): Value | undefined;
}

interface LazyPointOptions {
  /** An entry comes with the logic of its subsystem, as a screen does. Not for what the home shows. */
  withLogic?: boolean;
}

/** A point whose entries are loaded when they are first asked for. After a failure the next question tries again. */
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
