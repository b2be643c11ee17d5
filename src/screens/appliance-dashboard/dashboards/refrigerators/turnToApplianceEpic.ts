import type { Action } from '@reduxjs/toolkit';
import { defineEpic } from '@/app/core/defineEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { refrigeratorSlice } from './state/refrigeratorSlice';

const { actions, selectors } = refrigeratorSlice;

/** This file is loaded after the first refrigerator has been opened, so that one is identified by its first request. */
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
    // The menu depends on the consent to personal temperatures.
    return macAddress && isAnother
      ? [actions.turnTo(macAddress), actions.retrievePrivacyPolicyProactiveTemperature()]
      : [];
  },
);
