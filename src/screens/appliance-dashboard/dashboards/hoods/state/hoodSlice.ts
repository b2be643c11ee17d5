import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

export const HOOD_STATE_KEY = 'hood';

interface HoodState {
  /** The hood follows the hob. Absent until it has been read. */
  tolviSyncStatus?: boolean;
}

const initialState: HoodState = {};

export const hoodSlice = defineSlice({
  name: HOOD_STATE_KEY,
  initialState,
  oddTypes: { setTolviSyncStatus: 'hood/SET_TOLVISYNC_STATUS' },
  reducers: {
    setTolviSyncStatus(state, { payload }: PayloadAction<boolean>) {
      state.tolviSyncStatus = payload;
    },
  },
  selectors: {
    getTolviSyncStatus: (state) => state.tolviSyncStatus,
  },
});
