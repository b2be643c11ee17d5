import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

export const airScannerSlice = defineSlice({
  name: 'airScanner',
  initialState: { modalResetDust: false },
  reducers: {
    setModalResetDust(state, { payload }: PayloadAction<boolean>) {
      state.modalResetDust = payload;
    },
  },
  selectors: {
    /** The dashboard asks whether to reset the dust sensor. */
    getModalResetDust: (state) => state.modalResetDust,
  },
});
