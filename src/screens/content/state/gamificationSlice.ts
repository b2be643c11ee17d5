/*
 * Keeps the gamification configuration, which one reducer updates and one selector returns whole.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

export const GAMIFICATION_STATE_KEY = 'gamification';

interface AppConfig {
  providers: readonly unknown[];
  error: unknown;
}

interface GamificationState {
  appConfig: AppConfig;
}

const initialState: GamificationState = { appConfig: { providers: [], error: null } };

/** What the partners of the rankings offer. */
export const gamificationSlice = defineSlice({
  name: GAMIFICATION_STATE_KEY,
  initialState,
  reducers: {
    storeGamificationAppConfig(state, { payload }: PayloadAction<Partial<AppConfig>>) {
      // The merge is shallow: a payload with only `error` keeps the providers, while a payload
      // with `providers` replaces the complete list.
      Object.assign(state.appConfig, payload);
    },
  },
  selectors: {
    getGamificationAppConfig: (state) => state.appConfig,
  },
});
