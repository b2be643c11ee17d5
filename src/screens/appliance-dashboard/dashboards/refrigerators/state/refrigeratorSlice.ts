import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';
import { proactiveCases, proactiveModes, proactiveSelectors, proactiveState } from './proactiveState';
import { applianceProfile, profileCases, profileSelectors, profileState } from './profileState';
import { recipeUnderWay, timerCases, timerSelectors, timerState } from './timerState';
import { applianceZones, zoneCases, zoneSelectors, zoneState } from './zoneState';

/** State of the active refrigerator, which is reset for another one. Everything else belongs to the account. */
const ofOneAppliance = { ...applianceZones, ...applianceProfile, ...recipeUnderWay, ...proactiveModes };

/** The refrigerators' state, apart from food. */
export const refrigeratorSlice = defineSlice({
  name: 'refrigerator',
  initialState: { applianceId: null as string | null, ...zoneState, ...profileState, ...timerState, ...proactiveState },
  persist: ['habitsOffsets', 'startedRecipeStep'],
  reducers: {
    turnTo: (state, { payload: applianceId }: PayloadAction<string>) => ({
      ...state,
      // The first one's data may have come before. Shopping is the account's.
      ...(state.applianceId && { ...ofOneAppliance, modeReads: { SHOPPING: state.modeReads.SHOPPING } }),
      applianceId,
    }),
    ...zoneCases,
    ...profileCases,
    ...timerCases,
    ...proactiveCases,
  },
  oddTypes: {
    retrievePrivacyPolicyProactiveTemperature: 'refrigerator/RETRIEVE_PROACTIVE_TEMPERATURE_PRIVACY_PREFERENCE',
    saveProfileHabitInfo: 'refrigerator/SAVE_PROFILE_HABIT',
    getSearchSuperMarket: 'refrigerator/RETRIEVE_SEARCH_SUPERMARKET',
  },
  selectors: {
    getApplianceId: (state) => state.applianceId,
    ...zoneSelectors,
    ...profileSelectors,
    ...timerSelectors,
    ...proactiveSelectors,
  },
});
