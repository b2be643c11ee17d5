import { defineSlice } from '@/app/core/defineSlice';

/** How far the session has come. */
export const sessionSlice = defineSlice({
  name: 'session',
  initialState: { isHomeShown: false },
  reducers: {
    /**
     * The home's first cards are drawn, or won't come soon. Whatever they do without begins on this action and not on
     * `sessionStarted`.
     */
    homeShown(state) {
      state.isHomeShown = true;
    },
  },
  selectors: { isHomeShown: (state) => state.isHomeShown },
});
