import type { Action, ThunkAction, ThunkDispatch } from '@reduxjs/toolkit';
import type { AppState } from './AppState';

export type AppDispatch = ThunkDispatch<AppState, undefined, Action>;
export type AppThunk<Result = void> = ThunkAction<Result, AppState, undefined, Action>;

export interface AppStore {
  getState(): AppState;
  dispatch: AppDispatch;
  /** Calls back after each change of the state. Returns the function to unsubscribe. */
  subscribe(listener: () => void): () => void;
}

let store: AppStore | undefined;

/** Called once, by the shell, when the store exists. */
export const setStore = (created: AppStore) => {
  store = created;
};

/** The store, for code outside components. Ask for it when it's needed, never while a module loads. */
export function getStore(): AppStore {
  if (!store) throw new Error('The store was asked for before it was created');
  return store;
}
