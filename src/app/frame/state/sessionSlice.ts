import { defineSlice, settersOf } from '@/app/core/defineSlice';

const initialState = { isHomeShown: false, hasDroppedActions: false, lacksPush: false };
const to = settersOf<typeof initialState>();

/** The progress of the session's start. */
export const sessionSlice = defineSlice({
  name: 'session',
  initialState,
  reducers: {
    /**
     * Dispatched when the home's first cards are rendered, or won't load soon. Whatever the cards don't need starts on
     * this action instead of `sessionStarted`.
     */
    homeShown(state) {
      state.isHomeShown = true;
    },
    /** True when actions were dropped because their epics couldn't be loaded, and the person hasn't been told yet. */
    setDroppedActions: to('hasDroppedActions'),
    /** True on a phone that gets no push messages although it may notify, such as one without Google's services. */
    setLacksPush: to('lacksPush'),
  },
  selectors: {
    isHomeShown: (state) => state.isHomeShown,
    hasDroppedActions: (state) => state.hasDroppedActions,
    lacksPush: (state) => state.lacksPush,
  },
});
