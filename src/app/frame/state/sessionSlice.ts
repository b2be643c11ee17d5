import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

/** The progress of the session's start. */
export const sessionSlice = defineSlice({
  name: 'session',
  initialState: { isHomeShown: false, hasDroppedActions: false, lacksPush: false },
  reducers: {
    /**
     * Dispatched when the home's first cards are rendered, or won't load soon. Whatever the cards don't need starts on
     * this action instead of `sessionStarted`.
     */
    homeShown(state) {
      state.isHomeShown = true;
    },
    /** True when actions were dropped because their epics couldn't be loaded, and the person hasn't been told yet. */
    setDroppedActions(state, { payload }: PayloadAction<boolean>) {
      state.hasDroppedActions = payload;
    },
    /** True on a phone that gets no push messages although it may notify, such as one without Google's services. */
    setLacksPush(state, { payload }: PayloadAction<boolean>) {
      state.lacksPush = payload;
    },
  },
  selectors: {
    isHomeShown: (state) => state.isHomeShown,
    hasDroppedActions: (state) => state.hasDroppedActions,
    lacksPush: (state) => state.lacksPush,
  },
});
