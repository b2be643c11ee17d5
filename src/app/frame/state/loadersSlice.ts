import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

export const LOADERS_STATE_KEY = 'loaders';

/** Named flags that are on while something is under way. Any text is a name. */
export const loadersSlice = defineSlice({
  name: LOADERS_STATE_KEY,
  initialState: {} as Record<string, boolean>,
  reducers: {
    setLoader(state, { payload }: PayloadAction<{ loaderName: string; value: boolean }>) {
      state[payload.loaderName] = payload.value;
    },
  },
  selectors: {
    getLoader: (state, loaderName: string) => state[loaderName] ?? false,
    mainSelector: (state) => state,
  },
});
