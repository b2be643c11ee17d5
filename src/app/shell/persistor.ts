import { clearRedux } from '@/app/core/clearRedux';
import { defineEpic } from '@/app/core/defineEpic';
import { rehydrate, setStateWriter, type StoredState } from '@/app/core/persistedState';
import { jsonWithoutHealthData } from '@/app/core/healthData';
import { logger } from '@/app/core/logger';
import { storage } from '@/platform/storage/storage';
import type { KuvStore } from './store';

const KEY = '@kuv/state';
/** Raise it when the meaning of a persisted field changes: what an older version stored is then left aside. */
const VERSION = 1;
const WRITE_DELAY_MS = 250;

/** Keeps the persisted fields of all slices in one record of the key-value storage. */
export interface Persistor {
  /** Reads the record back into the store, where slices that come later find it; never fails. */
  restore(): Promise<void>;
}

async function readStored(): Promise<StoredState> {
  try {
    const { version, slices } = JSON.parse((await storage.getItem(KEY)) ?? '{}') as {
      version?: number;
      slices?: StoredState;
    };
    // A copy is a record, whatever was stored.
    return version === VERSION ? { ...slices } : {};
  } catch (error) {
    logger.warn('[persist] the stored state is not readable', error);
    return {};
  }
}

export function persistStore(store: KuvStore): Persistor {
  let stored: StoredState = {};
  /** The slices' states as they were when last looked at. */
  const seen = new Map<string, unknown>();
  let timer: ReturnType<typeof setTimeout> | undefined;

  const write = () => {
    clearTimeout(timer);
    timer = undefined;
    storage
      .setItem(KEY, jsonWithoutHealthData({ version: VERSION, slices: stored }))
      .catch((error: unknown) => logger.warn('[persist] the state was not stored', error));
  };

  /** Runs after every action, so it only compares: most actions change nothing that is kept. */
  const lookForChanges = () => {
    const state = store.getState();
    for (const { name, persist } of store.slices()) {
      if (persist.length === 0 || state[name] === seen.get(name)) continue;
      seen.set(name, state[name]);
      const own = state[name] as Record<string, unknown>;
      if (stored[name] && persist.every((field) => own[field] === stored[name]![field])) continue;
      stored[name] = Object.fromEntries(persist.map((field) => [field, own[field]]));
      timer ??= setTimeout(write, WRITE_DELAY_MS);
    }
  };

  /** Slices that come later have nothing to return to their initial state yet, only what was stored of them. */
  const forgetAbsentSlices = defineEpic('forgetAbsentSlices', clearRedux, 'sideBySide', () => {
    const present = store.slices().map(({ name }) => [name, stored[name]]);
    stored = Object.fromEntries(present) as StoredState;
    timer ??= setTimeout(write, WRITE_DELAY_MS);
  });
  store.register([{ name: 'persistence', epics: [forgetAbsentSlices] }]);

  return {
    async restore() {
      stored = await readStored();
      store.dispatch(rehydrate({ ...stored }));
      store.subscribe(lookForChanges);
      setStateWriter(write);
    },
  };
}
