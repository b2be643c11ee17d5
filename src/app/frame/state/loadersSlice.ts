/*
 * Holds a record of booleans by loader name, which starts empty; setting one name leaves the
 * others as they are.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';
import type { LoaderName } from '@/app/core/Loaders';

export const LOADERS_STATE_KEY = 'loaders';

/** Named flags, each on while a request or another task is running. */
export const loadersSlice = defineSlice({
  name: LOADERS_STATE_KEY,
  initialState: {} as Partial<Record<LoaderName, boolean>>,
  reducers: {
    setLoader(state, { payload }: PayloadAction<{ loaderName: LoaderName; value: boolean }>) {
      // This is no counter: when two tasks share a name, the first to end switches it off for
      // both.
      state[payload.loaderName] = payload.value;
    },
  },
  selectors: {
    // A name that was never set has no entry and counts as off.
    getLoader: (state, loaderName: LoaderName) => state[loaderName] ?? false,
    mainSelector: (state) => state,
  },
});
