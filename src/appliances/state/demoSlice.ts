import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

export const DEMO_MODE_STATE_KEY = 'demo';

interface DemoState {
  isDemo: boolean;
  showToast: boolean;
}

const initialState: DemoState = {
  isDemo: false,
  showToast: false,
};

/** The demo flag, and state that only exists in the demo. */
export const demoSlice = defineSlice({
  name: DEMO_MODE_STATE_KEY,
  initialState,
  persist: ['isDemo'],
  reducers: {
    setDemo(state, { payload }: PayloadAction<boolean>) {
      state.isDemo = payload;
    },
    /** Shows that a feature isn't available in the demo. */
    setShowToast(state, { payload }: PayloadAction<boolean>) {
      state.showToast = payload;
    },
  },
  selectors: {
    getIsDemoMode: (state) => state.isDemo,
    getShowDemoToast: (state) => state.showToast,
  },
});
