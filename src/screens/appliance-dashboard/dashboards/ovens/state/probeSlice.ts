import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

interface ProbeState {
  activeProbeId?: string;
}

const initialState: ProbeState = {};

/** The cooking probes, which talk to the phone and not to the cloud. */
export const probeSlice = defineSlice({
  name: 'probe',
  initialState,
  reducers: {
    setActiveProbeId(state, { payload }: PayloadAction<string | undefined>) {
      state.activeProbeId = payload;
    },
  },
  selectors: {
    getActiveProbeId: (state) => state.activeProbeId,
  },
});
