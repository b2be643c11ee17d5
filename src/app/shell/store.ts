import { configureStore, Tuple, type Action, type Reducer } from '@reduxjs/toolkit';
import { thunk } from 'redux-thunk';
import { createEpicMiddleware } from 'redux-observable';
import type { AppState } from '@/app/core/AppState';
import type { Slice } from '@/app/core/defineSlice';
import { EpicRouter } from '@/app/core/epicRouter';
import { rehydrate, type StoredState } from '@/app/core/persistedState';
import { setStore, type AppStore } from '@/app/core/storeHandle';
import type { Subsystem } from '@/app/core/Subsystem';

/** The store, to which subsystems may be added while it runs. */
export interface KuvStore extends AppStore {
  subscribe(listener: () => void): () => void;
  /** Adds subsystems, whose slices begin with what was stored of them. */
  register(subsystems: readonly Subsystem[], stored?: StoredState): void;
  slices(): readonly Slice[];
}

export function createKuvStore(): KuvStore {
  const slices = new Map<string, Slice>();
  const router = new EpicRouter();

  const rootReducer: Reducer<AppState, Action> = (state = {}, action) => {
    let changed: Record<string, unknown> | undefined;
    for (const { name, reducer } of slices.values()) {
      const own = reducer(state[name], action);
      if (own === state[name]) continue;
      changed ??= { ...state };
      changed[name] = own;
    }
    return changed ?? state;
  };

  const epics = createEpicMiddleware<Action, Action, AppState>();
  const store = configureStore({
    reducer: rootReducer,
    // Thunks first: they go no further, and epics see plain actions only.
    middleware: () => new Tuple(thunk, epics),
    devTools: false,
  });
  epics.run(router.rootEpic);

  const kuvStore: KuvStore = {
    getState: store.getState,
    dispatch: store.dispatch as AppStore['dispatch'],
    subscribe: store.subscribe,
    slices: () => [...slices.values()],
    register(subsystems, stored = {}) {
      for (const slice of subsystems.flatMap((subsystem) => subsystem.slices ?? [])) slices.set(slice.name, slice);
      store.dispatch(rehydrate(stored));
      router.add(subsystems.flatMap((subsystem) => subsystem.epics ?? []));
    },
  };
  setStore(kuvStore);
  return kuvStore;
}
