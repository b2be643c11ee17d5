import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

/** By the MAC address of the cellar. */
export type BottleCounts = Readonly<Record<string, unknown>>;

interface WineCellarState {
  bottleCounts: BottleCounts;
}

const initialState: WineCellarState = { bottleCounts: {} };

/** The wines of the person's cellars. */
export const wineCellarSlice = defineSlice({
  name: 'wineCellar',
  initialState,
  reducers: {
    storeBottlesCountAction(state, { payload }: PayloadAction<BottleCounts>) {
      state.bottleCounts = payload;
    },
  },
  selectors: {
    getBottleCounts: (state) => state.bottleCounts,
  },
});
