import { createAction } from '@reduxjs/toolkit';

/** What is read back at the start: per slice name, the fields that the slice persists. */
export type StoredState = Record<string, Record<string, unknown> | undefined>;

/** Passes the stored state to the slices. */
export const rehydrate = createAction<StoredState>('persist/REHYDRATE');

/** The key in the state tree that holds the restored state, for slices that are added later. */
export const STORED_KEY = '@stored';

let writeNow = () => {};

/** Called by the module that stores the state. */
export const setStateWriter = (write: typeof writeNow) => {
  writeNow = write;
};

/** Stores the state without the usual delay: another tab, or the next start, reads what is there. */
export const storeStateNow = () => writeNow();

const kindOf = (value: unknown) => (Array.isArray(value) ? 'array' : typeof value);

/** Null may replace a string or a number, but not an array or an object, whose members the code reads. */
const fitsFor = (initial: unknown, value: unknown) =>
  initial == null || (value === null ? typeof initial !== 'object' : kindOf(value) === kindOf(initial));

/** The stored fields that still fit the slice: an older version or a damaged store may hold anything. */
export function restoredFields(stored: unknown, initialState: object, persist: readonly string[]) {
  if (typeof stored !== 'object' || stored === null) return {};
  const initial = initialState as Record<string, unknown>;
  return Object.fromEntries(
    persist.flatMap((field) => {
      const value = (stored as Record<string, unknown>)[field];
      return value !== undefined && fitsFor(initial[field], value) ? [[field, value]] : [];
    }),
  );
}
