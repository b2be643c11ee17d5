import { lruMemoize, type PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

/** By the MAC address of the cellar. */
export type BottleCounts = Readonly<Record<string, { bottles: number; wines: number } | undefined>>;

interface WineCellarState {
  bottleCounts: BottleCounts;
}

const initialState: WineCellarState = { bottleCounts: {} };

/** The same look-up for as long as the counts are the same. */
const bottlesIn = lruMemoize((counts: BottleCounts) => (macAddress: string) => counts[macAddress]?.bottles ?? 0);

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
    getCellarWinesCount: (state) => bottlesIn(state.bottleCounts),
  },
});
