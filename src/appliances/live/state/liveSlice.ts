import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

interface LiveState {
  /** The MQTT connection is open, and the appliances' values have been requested since. */
  isLive: boolean;
  /** The time of the last change of `isLive`, in milliseconds; null until the first connection. */
  since: number | null;
  /** When the appliances' state was last requested, in milliseconds. */
  readAt: number;
}

const initialState: LiveState = { isLive: false, since: null, readAt: 0 };

/** Whether the appliances' values in the store are up to date. */
export const liveSlice = defineSlice({
  name: 'live',
  initialState,
  reducers: {
    setLive(state, { payload }: PayloadAction<boolean>) {
      if (state.isLive === payload && state.since !== null) return;
      state.isLive = payload;
      state.since = Date.now();
    },
    /** Requests the appliances' current state without a loader. */
    readAgain(state) {
      state.readAt = Date.now();
    },
  },
  selectors: {
    isLive: (state) => state.isLive,
    getReadAt: (state) => state.readAt,
    /** The time since which values may be outdated; null while they are live, and until the first connection. */
    getStaleSince: (state) => (state.isLive ? null : state.since),
  },
});
