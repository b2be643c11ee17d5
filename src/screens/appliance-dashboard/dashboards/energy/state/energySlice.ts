import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

export const ENERGY_STATE_KEY = 'energy';

/** Solar energy and its provider. */
export const energySlice = defineSlice({
  name: ENERGY_STATE_KEY,
  initialState: { linking: { checkUnlinking: false } },
  reducers: {
    /** On from the service's answer to an unlinking until the home has told of it. */
    setCheckUnlinking(state, { payload }: PayloadAction<boolean>) {
      state.linking.checkUnlinking = payload;
    },
  },
  selectors: { getCheckUnlinking: (state) => state.linking.checkUnlinking },
});
