import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request } from '@/app/core/defineSlice';

interface LiveState {
  /** The connection stands, and the appliances' values were read since it does. */
  isLive: boolean;
  /** When that last changed, in milliseconds; null while the first connection is being made. */
  since: number | null;
}

const initialState: LiveState = { isLive: false, since: null };

/** Whether the values that the store holds are those of this moment. */
export const liveSlice = defineSlice({
  name: 'live',
  initialState,
  reducers: {
    setLive(state, { payload }: PayloadAction<boolean>) {
      if (state.isLive === payload && state.since !== null) return;
      state.isLive = payload;
      state.since = Date.now();
    },
    /** Reads the appliances' present state without a loader. */
    readAgain: request(),
  },
  selectors: {
    isLive: (state) => state.isLive,
    /** Since when values may be old; null while they're live, and while the first connection is being made. */
    getStaleSince: (state) => (state.isLive ? null : state.since),
    getLiveSince: (state) => (state.isLive ? state.since : null),
  },
});
