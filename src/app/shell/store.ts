import { configureStore, createAction, Tuple, type Action, type Reducer } from '@reduxjs/toolkit';
import { thunk } from 'redux-thunk';
import { config } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { clearRedux } from '@/app/core/clearRedux';
import type { Slice } from '@/app/core/defineSlice';
import { EpicRouter } from '@/app/core/epicRouter';
import { logger } from '@/app/core/logger';
import { rehydrate, STORED_KEY, type StoredState } from '@/app/core/persistedState';
import { setStore, type AppStore } from '@/app/core/storeHandle';
import type { Logic, Subsystem } from '@/app/core/Subsystem';
import { lateLogic } from './lateLogic';

/** The store. Subsystems can be added while it runs. */
export interface KuvStore extends AppStore {
  subscribe(listener: () => void): () => void;
  /** Adds subsystems. Their slices start with their persisted state. */
  register(subsystems: readonly Subsystem[]): void;
  /** Loads the late slices and epics of the subsystem of this name, if it has any. */
  loadLogic(name: string): Promise<void>;
  slices(): readonly Slice[];
}

/** Dispatched after slices were added, so that they get their initial state in the tree. */
const slicesJoined = createAction('app/SLICES_JOINED');

function storedReducer(stored: StoredState | undefined, action: Action) {
  if (rehydrate.match(action)) return { ...stored, ...action.payload };
  return clearRedux.match(action) ? undefined : stored;
}

/** An epic's action may contain a response that its reducer can't store. An uncaught error would end the app on phones. */
config.onUnhandledError = (error: unknown) => logger.error('An action could not be processed', error);

export function createKuvStore(): KuvStore {
  const slices = new Map<string, Slice>();
  const rootEpic = new EpicRouter();

  const rootReducer: Reducer<AppState, Action> = (state = {}, action) => {
    const stored = storedReducer(state[STORED_KEY] as StoredState | undefined, action);
    let changed: Record<string, unknown> | undefined;
    if (stored !== state[STORED_KEY]) changed = { ...state, [STORED_KEY]: stored };
    for (const { name, reducer, select } of slices.values()) {
      const own = reducer(select(state), action);
      if (own === state[name]) continue;
      changed ??= { ...state };
      changed[name] = own;
    }
    return changed ?? state;
  };

  const addSlice = (slice: Slice) => void slices.set(slice.name, slice);
  function addLogic(logic: Logic, missed?: readonly Action[]) {
    logic.slices?.forEach(addSlice);
    for (const contribution of logic.brings ?? []) contribution.bring();
    store.dispatch(slicesJoined());
    rootEpic.add(logic.epics ?? [], missed);
  }
  const late = lateLogic({ addSlice, addLogic, dispatch: (action): unknown => store.dispatch(action) });

  const store = configureStore({
    reducer: rootReducer,
    // Thunks first: they aren't passed on, so the epics only receive plain actions.
    middleware: () => new Tuple(thunk, late.middleware, rootEpic.middleware),
    devTools: false,
  });

  const kuvStore: KuvStore = {
    getState: store.getState,
    dispatch: store.dispatch as AppStore['dispatch'],
    subscribe: store.subscribe,
    slices: () => [...slices.values()],
    loadLogic: late.load,
    register(subsystems) {
      for (const { name, logic, brings = [] } of subsystems) {
        if (logic) late.expect(name, logic);
        for (const contribution of brings) contribution.bring(() => late.load(name));
      }
      addLogic({
        slices: subsystems.flatMap((subsystem) => subsystem.slices ?? []),
        epics: subsystems.flatMap((subsystem) => subsystem.epics ?? []),
      });
    },
  };
  setStore(kuvStore);
  return kuvStore;
}
