/*
 * Turns the refrigerator state to the appliance that was just made active, if it's a refrigerator
 * or freezer, and then asks for its consent setting. Other appliances leave that state as it is.
 */
import { defineEpic } from '@/app/core/defineEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { refrigeratorSlice } from './state/refrigeratorSlice';

const { actions, selectors } = refrigeratorSlice;

export const turnToApplianceEpic = defineEpic(
  'turnToRefrigeratorEpic',
  appliancesSlice.actions.setActiveApplianceId,
  'inTurn',
  (_, state) => {
    const { applianceTypeName: type, macAddress } = appliancesSlice.selectors.getActiveAppliance(state) ?? {};
    // Selecting the same appliance again emits nothing.
    const isAnother = (type === 'REF' || type === 'FRE') && macAddress !== selectors.getApplianceId(state);
    // The menu depends on the consent to personal temperatures.
    return macAddress && isAnother
      ? [actions.turnTo(macAddress), actions.retrievePrivacyPolicyProactiveTemperature()]
      : [];
  },
);
