import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

/** How far the session has come. */
export const sessionSlice = defineSlice({
  name: 'session',
  initialState: { isHomeShown: false, hasDroppedActions: false },
  reducers: {
    /**
     * The home's first cards are drawn, or won't come soon. Whatever they do without begins on this action and not on
     * `sessionStarted`.
     */
    homeShown(state) {
      state.isHomeShown = true;
    },
    /** Actions have waited in vain for the code that answers them, and the person is still to be told. */
    setDroppedActions(state, { payload }: PayloadAction<boolean>) {
      state.hasDroppedActions = payload;
    },
  },
  selectors: { isHomeShown: (state) => state.isHomeShown, hasDroppedActions: (state) => state.hasDroppedActions },
});
