/*
 * Holds what is known of the gamification partners: their configuration, the link to the person's
 * pages and the person's statistics. The request actions carry just a partner's key; the epics
 * answer them with the store actions. Those merge a partial payload into their part of the state,
 * so whatever the payload leaves out keeps its value.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request } from '@/app/core/defineSlice';

export const GAMIFICATION_STATE_KEY = 'gamification';

export const GAMIFICATION_KEY = { VIZEVA: 'vizeva' } as const;
type Partner = (typeof GAMIFICATION_KEY)[keyof typeof GAMIFICATION_KEY];

export const initialState = {
  appConfig: { providers: [] as readonly unknown[], error: null as unknown },
  userLink: { link: '', expiresAt: '', error: null as unknown },
  userStatistics: {
    /** The person has an account with the partner. */
    found: false,
    seeds: 0,
    gems: 0,
    streak: 0,
    missionsTotal: 0,
    missionsDone: 0,
    motivationalPhrases: '',
    url: '',
    textUrl: '',
    error: null as unknown,
  },
};
type State = typeof initialState;
export type UserStatistics = State['userStatistics'];

/** What the partners of the rankings offer. */
export const gamificationSlice = defineSlice({
  name: GAMIFICATION_STATE_KEY,
  initialState,
  reducers: {
    retrieveGamificationUserLink: request<Partner>(),
    retrieveGamificationUserStatistics: request<Partner>(),
    storeGamificationAppConfig(state, { payload }: PayloadAction<Partial<State['appConfig']>>) {
      Object.assign(state.appConfig, payload);
    },
    // The payload is undefined if the answer had no data. `Object.assign` skips it then, and the
    // former link stays.
    storeGamificationUserLink(state, { payload }: PayloadAction<Partial<State['userLink']> | undefined>) {
      Object.assign(state.userLink, payload);
    },
    // A failure sends `url`, `found` and `error` only, so numbers such as `seeds` outlast it.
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
