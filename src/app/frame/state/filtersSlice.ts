/*
 * Holds one flag that starts as true. `settersOf` builds its setter from the field's name, so the
 * two must match.
 */
import { defineSlice, settersOf } from '@/app/core/defineSlice';

export const FILTERS_STATE_KEY = 'filters';

export const filtersSlice = defineSlice({
  name: FILTERS_STATE_KEY,
  initialState: { isHeaderVisible: true },
  reducers: {
    /** Whether the program list shows its header. */
    setIsHeaderVisible: settersOf<{ isHeaderVisible: boolean }>()('isHeaderVisible'),
  },
  selectors: { isHeaderVisible: (state) => state.isHeaderVisible },
});
