import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

export const FILTERS_STATE_KEY = 'filters';

export const filtersSlice = defineSlice({
  name: FILTERS_STATE_KEY,
  initialState: { isHeaderVisible: true },
  reducers: {
    /** Whether the program list shows its header. */
    setIsHeaderVisible(state, { payload }: PayloadAction<boolean>) {
      state.isHeaderVisible = payload;
    },
  },
  selectors: { isHeaderVisible: (state) => state.isHeaderVisible },
});
