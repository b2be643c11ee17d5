import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, settersOf } from '@/app/core/defineSlice';
import { HOUR_MS } from '@/app/core/durations';

interface LiveState {
  /**
   * The MQTT connection is open, and the appliances' values have been requested since. Null until the first connection.
   */
  isLive: boolean | null;
  /** The time from which the values are, unless they are live; in milliseconds, like the next one. */
  knownAt: number;
  /** When the appliances' state was last requested. */
  readAt: number;
  /** When the plans were last requested; 0 after an absence. */
  plansReadAt: number;
}

const initialState: LiveState = { isLive: null, knownAt: 0, readAt: 0, plansReadAt: 0 };

/** Whether the appliances' values in the store are up to date. */
export const liveSlice = defineSlice({
  name: 'live',
  initialState,
  reducers: {
    setLive(state) {
      state.isLive = true;
    },
    /** Values after this time were missed. A phone that has slept may first hear that the connection has just ended. */
    setStale(state, { payload: since }: PayloadAction<number>) {
      state.knownAt = state.isLive ? since : Math.min(since, state.knownAt);
      state.isLive = false;
    },
    setKnownAt: settersOf<LiveState>()('knownAt'),
    /** Requests the appliances' current state without a loader. */
    readAgain(state) {
      state.readAt = Date.now();
    },
    /**
     * Requests again what the cloud is going to do with the appliances, which no message tells: their schedules, energy
     * plans, scenarios and holidays.
     */
    readPlansAgain(state) {
      state.plansReadAt = Date.now();
    },
    /** Other phones may have changed the plans while this one was away. */
    missPlans(state) {
      state.plansReadAt = 0;
    },
  },
  selectors: {
    isLive: (state) => state.isLive === true,
    getReadAt: (state) => state.readAt,
    arePlansOld: (state) => Date.now() - state.plansReadAt > HOUR_MS / 2,
    /** The time since which values may be outdated; null while they are live, and until the first connection. */
    getStaleSince: (state) => (state.isLive === false ? state.knownAt : null),
  },
});
