import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request } from '@/app/core/defineSlice';

export const GAMIFICATION_STATE_KEY = 'gamification';

export const GAMIFICATION_KEY = { VIZEVA: 'vizeva' } as const;
type Partner = (typeof GAMIFICATION_KEY)[keyof typeof GAMIFICATION_KEY];

interface AppConfig {
  providers: readonly unknown[];
  error: unknown;
}

interface UserLink {
  link: string;
  expiresAt: string;
  error: unknown;
}

export interface UserStatistics {
  /** The person has an account with the partner. */
  found: boolean;
  seeds: number;
  gems: number;
  streak: number;
  missionsTotal: number;
  missionsDone: number;
  motivationalPhrases: string;
  url: string;
  textUrl: string;
  error: unknown;
}

export const initialState: { appConfig: AppConfig; userLink: UserLink; userStatistics: UserStatistics } = {
  appConfig: { providers: [], error: null },
  userLink: { link: '', expiresAt: '', error: null },
  userStatistics: {
    found: false,
    seeds: 0,
    gems: 0,
    streak: 0,
    missionsTotal: 0,
    missionsDone: 0,
    motivationalPhrases: '',
    url: '',
    textUrl: '',
    error: null,
  },
};

/** What the partners of the rankings offer. */
export const gamificationSlice = defineSlice({
  name: GAMIFICATION_STATE_KEY,
  initialState,
  reducers: {
    retrieveGamificationUserLink: request<Partner>(),
    retrieveGamificationUserStatistics: request<Partner>(),
    storeGamificationAppConfig(state, { payload }: PayloadAction<Partial<AppConfig>>) {
      Object.assign(state.appConfig, payload);
    },
    storeGamificationUserLink(state, { payload }: PayloadAction<Partial<UserLink> | undefined>) {
      Object.assign(state.userLink, payload);
    },
    storeGamificationUserStatistics(state, { payload }: PayloadAction<Partial<UserStatistics>>) {
      Object.assign(state.userStatistics, payload);
    },
  },
  selectors: {
    getGamificationAppConfig: (state) => state.appConfig,
    getGamificationUserLink: (state) => state.userLink,
    getGamificationUserStatistics: (state) => state.userStatistics,
  },
});
