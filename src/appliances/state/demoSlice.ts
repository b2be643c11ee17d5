import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

export const DEMO_MODE_STATE_KEY = 'demo';

interface DemoState {
  isDemo: boolean;
  loader: boolean;
  userLogged: boolean;
  appliance: unknown;
  showStartPopup: boolean;
  showToast: boolean;
  limitScan: number | null;
  performanceReview: unknown;
  performanceReviewProgramName: string | null;
  suggestedTailoredCotton: unknown;
  suggestedTailoredColoured: unknown;
  isFeedbackNotificationVisible: boolean;
  tutorials: Record<string, unknown>;
}

const initialState: DemoState = {
  isDemo: false,
  loader: false,
  userLogged: false,
  appliance: null,
  showStartPopup: false,
  showToast: false,
  limitScan: null,
  performanceReview: null,
  performanceReviewProgramName: null,
  suggestedTailoredCotton: null,
  suggestedTailoredColoured: null,
  isFeedbackNotificationVisible: false,
  tutorials: {},
};

/** The demo flag and the little that only the demo keeps. */
export const demoSlice = defineSlice({
  name: DEMO_MODE_STATE_KEY,
  initialState,
  persist: ['isDemo'],
  reducers: {
    setDemo(state, { payload }: PayloadAction<boolean>) {
      state.isDemo = payload;
    },
    setDemoLoader(state, { payload }: PayloadAction<boolean>) {
      state.loader = payload;
    },
    setUserLogged(state, { payload }: PayloadAction<boolean>) {
      state.userLogged = payload;
    },
    setDemoAppliance(state, { payload }: PayloadAction<unknown>) {
      state.appliance = payload;
    },
    setShowDemoStartPopup(state, { payload }: PayloadAction<boolean>) {
      state.showStartPopup = payload;
    },
    /** A feature that the demo can't offer was touched. */
    setShowToast(state, { payload }: PayloadAction<boolean>) {
      state.showToast = payload;
    },
    setLimitScan(state, { payload }: PayloadAction<number | null>) {
      state.limitScan = payload;
    },
    setPerfomanceReview(state, { payload }: PayloadAction<unknown>) {
      state.performanceReview = payload;
    },
    setPerformanceReviewProgramName(state, { payload }: PayloadAction<string | null>) {
      state.performanceReviewProgramName = payload;
    },
    setSavedSuggestedProgramTailoredCotton(state, { payload }: PayloadAction<unknown>) {
      state.suggestedTailoredCotton = payload;
    },
    setSavedSuggestedProgramTailoredColoured(state, { payload }: PayloadAction<unknown>) {
      state.suggestedTailoredColoured = payload;
    },
    setIsNotificationFeedbackProgramVisible(state, { payload }: PayloadAction<boolean>) {
      state.isFeedbackNotificationVisible = payload;
    },
    setTutorialMock(state, { payload }: PayloadAction<{ key: string; data: unknown }>) {
      state.tutorials[payload.key] = payload.data;
    },
  },
  selectors: {
    getIsDemoMode: (state) => state.isDemo,
    getShowDemoToast: (state) => state.showToast,
    getPerformanceReview: (state) => state.performanceReview,
    getSuggestedTailoredCottonProgram: (state) => state.suggestedTailoredCotton,
    getSuggestedTailoredColouredProgram: (state) => state.suggestedTailoredColoured,
  },
});
