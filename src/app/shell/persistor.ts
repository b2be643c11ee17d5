import { clearRedux } from '@/app/core/clearRedux';
import { defineEpic } from '@/app/core/defineEpic';
import { rehydrate, setStateWriter, type StoredState } from '@/app/core/persistedState';
import { jsonWithoutHealthData } from '@/app/core/healthData';
import { logger } from '@/app/core/logger';
import { appState } from '@/platform/app-state/appState';
import { storage } from '@/platform/storage/storage';
import type { KuvStore } from './store';

const KEY = '@kuv/state';
/**
 * Data of another version is ignored, and with it all that people have ticked, set and chosen. So a persisted field whose
 * meaning changes gets a new name instead.
 */
const VERSION = 1;
const WRITE_DELAY_MS = 250;

/** Stores the persisted fields of all slices as one record in the key-value storage. */
export interface Persistor {
  /** Restores the record into the store, where slices that are added later also find it. Never rejects. */
  restore(): Promise<void>;
  /** Stores nothing more, as another tab has changed the session. */
  stop(): void;
}

function slicesIn(text: string | null): StoredState {
  try {
    const { version, slices } = JSON.parse(text ?? '{}') as { version?: number; slices?: StoredState };
    // The spread makes it an object, whatever was stored.
    return version === VERSION ? { ...slices } : {};
  } catch (error) {
    logger.warn('[persist] the stored state is not readable', error);
    return {};
  }
}

const withChanges = (slices: StoredState, changes: StoredState): StoredState => ({
  ...slices,
  ...Object.fromEntries(Object.entries(changes).map(([name, fields]) => [name, { ...slices[name], ...fields }])),
});

export function persistStore(store: KuvStore): Persistor {
  /** The persisted fields as this tab knows them. */
  let own: StoredState = {};
  /** The fields that have changed since the last write. */
  let changes: StoredState = {};
  /** The record in the storage, and its text. Another tab may have replaced it since. */
  let record: { text: string | null; slices: StoredState } = { text: null, slices: {} };
  /** The slices' states at the last comparison. */
  const seen = new Map<string, unknown>();
  let timer: ReturnType<typeof setTimeout> | undefined;
  /** Whether `own` has lost slices since it was last written. */
  let isForgotten = false;
  let isStopped = false;
  let writing = Promise.resolve();

  /** Takes over what has changed. It compares references only. */
  const update = () => {
    const state = store.getState();
    for (const { name, persist, getInitialState } of store.slices()) {
      if (persist.length === 0 || state[name] === seen.get(name)) continue;
      seen.set(name, state[name]);
      const now = state[name] as Record<string, unknown>;
      const before: Record<string, unknown> = { ...(getInitialState() as object), ...own[name] };
      const changed = persist.filter((field) => now[field] !== before[field]).map((field) => [field, now[field]]);
      if (changed.length === 0) continue;
      const fields = { [name]: Object.fromEntries(changed) as Record<string, unknown> };
      own = withChanges(own, fields);
      changes = withChanges(changes, fields);
    }
  };

  async function read() {
    const text = await storage.getItem(KEY).catch((error: unknown) => {
      logger.warn('[persist] the storage is not readable', error);
      return record.text;
    });
    if (text !== record.text) record = { text, slices: slicesIn(text) };
    return record.slices;
  }

  /** Only what has changed here is replaced: another tab may have stored changes of its own. */
  async function storeRecord(changed: StoredState, whole: StoredState | undefined) {
    const slices = whole ?? withChanges(storage.isShared ? await read() : record.slices, changed);
    const text = jsonWithoutHealthData({ version: VERSION, slices });
    record = { text, slices };
    await storage.setItem(KEY, text);
  }

  const write = () => {
    clearTimeout(timer);
    timer = undefined;
    update();
    if (isStopped || (Object.keys(changes).length === 0 && !isForgotten)) return;
    const [changed, whole] = [changes, isForgotten ? own : undefined];
    changes = {};
    isForgotten = false;
    writing = writing
      .then(() => storeRecord(changed, whole))
      .catch((error: unknown) => logger.warn('[persist] the state was not stored', error));
  };
  // Not after each action: most of them change nothing that is persisted.
  const writeSoon = () => void (timer ??= setTimeout(write, WRITE_DELAY_MS));

  /** A reset for slices that aren't loaded yet: it deletes what was stored for them. */
  const forgetAbsentSlices = defineEpic('forgetAbsentSlices', clearRedux, 'sideBySide', () => {
    const present = store.slices().map(({ name }) => [name, own[name]]);
    own = Object.fromEntries(present) as StoredState;
    isForgotten = true;
    writeSoon();
  });
  /** Choices that come back with their person, perhaps long before their slices are needed. */
  const keepReturned = defineEpic('keepReturned', rehydrate, 'sideBySide', ({ payload }) => {
    const returned = Object.entries(payload).filter(([name, fields]) => fields !== own[name]);
    own = withChanges(own, Object.fromEntries(returned));
    changes = withChanges(changes, Object.fromEntries(returned));
    writeSoon();
  });
  store.register([{ name: 'persistence', epics: [forgetAbsentSlices, keepReturned] }]);

  return {
    async restore() {
      own = await read();
      store.dispatch(rehydrate({ ...own }));
      store.subscribe(writeSoon);
      appState.subscribe((isActive) => isActive || write());
      setStateWriter(write);
    },
    stop() {
      isStopped = true;
    },
  };
}
