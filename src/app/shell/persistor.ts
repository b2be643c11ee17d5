import { clearRedux } from '@/app/core/clearRedux';
import { defineEpic } from '@/app/core/defineEpic';
import { rehydrate, setStateWriter, type StoredState } from '@/app/core/persistedState';
import { jsonWithoutHealthData } from '@/app/core/healthData';
import { logger } from '@/app/core/logger';
import { storage } from '@/platform/storage/storage';
import type { KuvStore } from './store';

const KEY = '@kuv/state';
/** Raise it when the meaning of a persisted field changes: data of older versions is then ignored. */
const VERSION = 1;
const WRITE_DELAY_MS = 250;

/** Stores the persisted fields of all slices as one record in the key-value storage. */
export interface Persistor {
  /** Restores the record into the store, where slices that are added later also find it. Never rejects. */
  restore(): Promise<void>;
}

async function readStored(): Promise<StoredState> {
  try {
    const { version, slices } = JSON.parse((await storage.getItem(KEY)) ?? '{}') as {
      version?: number;
      slices?: StoredState;
    };
    // The spread makes it an object, whatever was stored.
    return version === VERSION ? { ...slices } : {};
  } catch (error) {
    logger.warn('[persist] the stored state is not readable', error);
    return {};
  }
}

export function persistStore(store: KuvStore): Persistor {
  let stored: StoredState = {};
  /** The slices' states at the last comparison. */
  const seen = new Map<string, unknown>();
  let timer: ReturnType<typeof setTimeout> | undefined;
  /** Whether `stored` has lost slices since it was last written. */
  let isForgotten = false;

  /** Takes over what has changed, and tells whether anything has. It compares references only. */
  const update = () => {
    const state = store.getState();
    let hasChanged = false;
    for (const { name, persist } of store.slices()) {
      if (persist.length === 0 || state[name] === seen.get(name)) continue;
      seen.set(name, state[name]);
      const own = state[name] as Record<string, unknown>;
      if (stored[name] && persist.every((field) => own[field] === stored[name]![field])) continue;
      stored[name] = Object.fromEntries(persist.map((field) => [field, own[field]]));
      hasChanged = true;
    }
    return hasChanged;
  };

  const write = () => {
    clearTimeout(timer);
    timer = undefined;
    if (!update() && !isForgotten) return;
    isForgotten = false;
    storage
      .setItem(KEY, jsonWithoutHealthData({ version: VERSION, slices: stored }))
      .catch((error: unknown) => logger.warn('[persist] the state was not stored', error));
  };
  // Not after each action: most of them change nothing that is persisted.
  const writeSoon = () => void (timer ??= setTimeout(write, WRITE_DELAY_MS));

  /** A reset for slices that aren't loaded yet: it deletes what was stored for them. */
  const forgetAbsentSlices = defineEpic('forgetAbsentSlices', clearRedux, 'sideBySide', () => {
    const present = store.slices().map(({ name }) => [name, stored[name]]);
    stored = Object.fromEntries(present) as StoredState;
    isForgotten = true;
    writeSoon();
  });
  store.register([{ name: 'persistence', epics: [forgetAbsentSlices] }]);

  return {
    async restore() {
      stored = await readStored();
      store.dispatch(rehydrate({ ...stored }));
      store.subscribe(writeSoon);
      setStateWriter(write);
    },
  };
}
