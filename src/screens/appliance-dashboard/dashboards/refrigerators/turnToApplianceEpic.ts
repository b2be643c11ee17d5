import type { Action } from '@reduxjs/toolkit';
import { defineEpic } from '@/app/core/defineEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { refrigeratorSlice } from './state/refrigeratorSlice';

const { actions, selectors } = refrigeratorSlice;

/** The first refrigerator is opened before this is loaded: its first request names it. */
export const turnToApplianceEpic = defineEpic<Action>(
  'turnToRefrigeratorEpic',
  [
    appliancesSlice.actions.setActiveApplianceId,
    actions.retrieveProfile,
    actions.retrieveProfileHabit,
    actions.retrieveAssistedRecipeTimer,
    actions.retrieveAssistedRecipeDetail,
    actions.retrieveVisualTarNixProSuggestions,
    actions.retrieveProactiveTemperatureModes,
    actions.retrieveProactiveTemperatureHabitsModes,
  ],
  'inTurn',
  (_, state) => {
    const { applianceTypeName: type, macAddress } = appliancesSlice.selectors.getActiveAppliance(state) ?? {};
    const isAnother = (type === 'REF' || type === 'FRE') && macAddress !== selectors.getApplianceId(state);
    // Its menu leads by the consent to personal temperatures.
    return macAddress && isAnother
      ? [actions.turnTo(macAddress), actions.retrievePrivacyPolicyProactiveTemperature()]
      : [];
  },
);
