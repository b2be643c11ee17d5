import { rehydrate, type StoredState } from '@/app/core/persistedState';
import { logger } from '@/app/core/logger';
import { storage } from '@/platform/storage/storage';
import type { KuvStore } from './store';

const KEY = '@kuv/state';
/** Raise it when the meaning of a persisted field changes: what an older version stored is then left aside. */
const VERSION = 1;
const WRITE_DELAY_MS = 250;

/** Keeps the persisted fields of all slices in one record of the key-value storage. */
export interface Persistor {
  /** Reads the record back into the slices that are there; never fails. */
  restore(): Promise<void>;
  /** Gives slices that came later their part. */
  restoreSlices(names: readonly string[]): void;
}

async function readStored(): Promise<StoredState> {
  try {
    const { version, slices } = JSON.parse((await storage.getItem(KEY)) ?? '{}') as {
      version?: number;
      slices?: StoredState;
    };
    return version === VERSION && slices ? slices : {};
  } catch (error) {
    logger.warn('[persist] the stored state is not readable', error);
    return {};
  }
}

export function persistStore(store: KuvStore): Persistor {
  let stored: StoredState = {};
  let written = '';
  let timer: ReturnType<typeof setTimeout> | undefined;

  const write = () => {
    timer = undefined;
    const state = store.getState();
    for (const { name, persist } of store.slices()) {
      const own = state[name] as Record<string, unknown>;
      if (persist.length > 0) stored[name] = Object.fromEntries(persist.map((field) => [field, own[field]]));
    }
    const text = JSON.stringify({ version: VERSION, slices: stored });
    if (text === written) return;
    written = text;
    storage.setItem(KEY, text).catch((error: unknown) => logger.warn('[persist] the state was not stored', error));
  };

  const pickStored = (names: readonly string[]): StoredState =>
    Object.fromEntries(names.map((name) => [name, stored[name]]));

  return {
    async restore() {
      stored = await readStored();
      store.dispatch(rehydrate({ ...stored }));
      store.subscribe(() => {
        timer ??= setTimeout(write, WRITE_DELAY_MS);
      });
    },
    restoreSlices: (names) => {
      store.dispatch(rehydrate(pickStored(names)));
    },
  };
}
