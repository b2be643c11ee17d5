import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request } from '@/app/core/defineSlice';

export const purchaseDateSlice = defineSlice({
  name: 'purchaseDate',
  initialState: { isSaving: false },
  reducers: {
    /** The date is an ISO day. */
    savePurchaseDate: request<{ macAddress: string; purchaseDate: string }>(),
    setIsSaving(state, { payload }: PayloadAction<boolean>) {
      state.isSaving = payload;
    },
  },
  selectors: { getIsSaving: (state) => state.isSaving },
});
