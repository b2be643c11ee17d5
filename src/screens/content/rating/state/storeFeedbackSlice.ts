import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';

export const STORE_FEEDBACK_STATE_KEY = 'store-feedback';

/** The invitation to rate the app. Not persisted, as each app start has to be counted once. */
export const storeFeedbackSlice = defineSlice({
  name: STORE_FEEDBACK_STATE_KEY,
  initialState: { visible: false, appFirstOpen: true },
  reducers: {
    openStoreFeedback: request(),
    openStoreFeedbackOnAppOpen: request(),
    setStoreFeedbackVisible: settersOf<{ visible: boolean }>()('visible'),
    /** With true the person has rated the app or sent feedback, and isn't invited again. */
    closeStoreFeedback(state, _: PayloadAction<boolean>) {
      state.visible = false;
    },
    setFirstOpen(state) {
      state.appFirstOpen = false;
    },
  },
  oddTypes: {
    openStoreFeedback: 'store-feedback/OPEN',
    openStoreFeedbackOnAppOpen: 'store-feedback/APP_FIRST_OPEN',
    setStoreFeedbackVisible: 'store-feedback/SET_VISIBLE',
    closeStoreFeedback: 'store-feedback/CLOSE',
    setFirstOpen: 'store-feedback/SET_APP_FIRST_OPEN',
  },
  selectors: { visible: (state) => state.visible, isAppFirstOpen: (state) => state.appFirstOpen },
});
