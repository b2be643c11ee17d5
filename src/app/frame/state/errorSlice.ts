/*
 * Keeps a single flag that starts as false. The payload replaces it outright, so the same action
 * with false clears it again; no other reducer here touches it.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

export const ERROR_STATE_KEY = 'error';

export const errorSlice = defineSlice({
  name: ERROR_STATE_KEY,
  initialState: { applianceDashboardBoundaryError: false },
  reducers: {
    /** The appliance dashboard's error boundary has caught a failure. */
    setApplianceDashboardBoundaryError(state, { payload }: PayloadAction<boolean>) {
      state.applianceDashboardBoundaryError = payload;
    },
  },
  selectors: {
    getApplianceDashboardBoundaryError: (state) => state.applianceDashboardBoundaryError,
  },
});
