import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

/** The records that are being changed at the service, by a name such as "pet 7". */
export const changesSlice = defineSlice({
  name: 'changes',
  initialState: {} as Record<string, boolean | undefined>,
  reducers: {
    setChanging(state, { payload }: PayloadAction<{ record: string; value: boolean }>) {
      state[payload.record] = payload.value;
    },
  },
  selectors: {
    isChanging: (state, record: string) => state[record] ?? false,
  },
});
