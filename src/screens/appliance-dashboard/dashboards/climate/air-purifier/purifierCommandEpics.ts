import { nanoid } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import type { Choices } from '@/appliances/model/commandValues';
import type { ParameterName } from '@/appliances/model/ParameterName';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { parametersOfCustom } from './model/customDiffuser';
import { CUSTOM_LEVEL, diffuserLevelOf } from './model/diffuserLevels';
import { OFF, ON } from './model/parameters';
import { runningModes } from './model/runningModes';
import { airPurifierSlice } from './state/airPurifierSlice';

const { actions } = airPurifierSlice;
const { getActiveAppliance, getActiveApplianceId } = appliancesSlice.selectors;

/**
 * Dispatches a setting instead of a plain command, so that its control shows whether it's pending or has failed. Any
 * value other than "off" also switches the purifier on.
 */
function choose(macAddress: string | null, name: ParameterName, value: string, more?: Choices) {
  if (!macAddress) return [];
  const choices = { ...more, ...(value !== OFF && { onOffStatus: ON }) };
  const details = { choices, context: { originScreen: AnalyticsScreen.APPLIANCE_DASHBOARD } };
  return [appliancesSlice.actions.chooseSetting({ id: nanoid(), macAddress, name, value, details })];
}

const reported = (state: AppState, name: ParameterName) =>
  getActiveAppliance(state)?.lastShadow?.parameters?.[name]?.parNewVal;

export const purifierCommandEpics = [
  defineEpic('sendAPmodality', actions.sendAPmodality, 'latest', ({ payload: mode }, state) => {
    const macAddress = getActiveApplianceId(state);
    const machMode = runningModes[mode].index;
    // A purifier that is off still reports its last mode. If that is the chosen one, only `onOffStatus` changes, so the
    // confirmation has to be detected by that.
    if (reported(state, 'onOffStatus') === OFF && reported(state, 'machMode') === machMode)
      return choose(macAddress, 'onOffStatus', ON, { machMode });
    const isDiffusing = !!diffuserLevelOf(reported(state, 'aromaStatus'));
    return choose(macAddress, 'machMode', machMode, isDiffusing ? { aromaStatus: OFF } : {});
  }),
  defineEpic('setAromaDiffuserParam', actions.setAromaDiffuserParam, 'latest', ({ payload }, state) =>
    choose(payload.macAddress ?? getActiveApplianceId(state), 'aromaStatus', payload.value || OFF),
  ),
  defineEpic('sendCustomDiffuser', actions.sendCustomDiffuser, 'latest', ({ payload: custom }, state) =>
    choose(getActiveApplianceId(state), 'aromaStatus', CUSTOM_LEVEL.value, parametersOfCustom(custom)),
  ),
  defineEpic('setHumidifierParams', actions.setHumidifierParams, 'latest', ({ payload: choice }, state) => {
    const macAddress = getActiveApplianceId(state);
    if (!choice) return choose(macAddress, 'humidificationStatus', OFF);
    const { level, percentValue } = choice;
    // If the level stays the same, only its percentage changes, so the confirmation has to be detected by that.
    return reported(state, 'humidificationStatus') === level.value
      ? choose(macAddress, level.parameter, String(percentValue), { humidificationStatus: level.value })
      : choose(macAddress, 'humidificationStatus', level.value, { [level.parameter]: percentValue });
  }),
];
