import { defineSlice, settersOf } from '@/app/core/defineSlice';

export const DEMO_MODE_STATE_KEY = 'demo';

interface DemoState {
  isDemo: boolean;
  showToast: boolean;
}

const initialState: DemoState = {
  isDemo: false,
  showToast: false,
};

const to = settersOf<DemoState>();

/** The demo flag, and state that only exists in the demo. */
export const demoSlice = defineSlice({
  name: DEMO_MODE_STATE_KEY,
  initialState,
  persist: ['isDemo'],
  reducers: {
    setDemo: to('isDemo'),
    /** Shows that a feature isn't available in the demo. */
    setShowToast: to('showToast'),
  },
  selectors: {
    getIsDemoMode: (state) => state.isDemo,
    getShowDemoToast: (state) => state.showToast,
  },
});
