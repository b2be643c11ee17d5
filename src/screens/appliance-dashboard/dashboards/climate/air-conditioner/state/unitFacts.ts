import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { airConditionerSlice } from '@/scheduling/state/airConditionerSlice';
import { isApplianceInGroup } from '../groups/model/membership';

// A unit's card is drawn from these, so whatever they import loads with the home.

const { getAppliance, getAppliancesGroup, getCommandProblemOf, getCommandUnderWayOf } = appliancesSlice.selectors;

export const getIsRunning = (state: AppState, macAddress: string) =>
  getAppliance(state, macAddress)?.lastShadow?.parameters?.onOffStatus?.parNewVal === '1';

export function getAirConditionerPower(state: AppState, macAddress: string) {
  const isConnected = getAppliance(state, macAddress)?.connectionStatus?.category === 'CONNECTED';
  return {
    isOn: isConnected && getIsRunning(state, macAddress),
    isWaiting: getCommandUnderWayOf(state, macAddress) !== undefined,
    hasFailed: getCommandProblemOf(state, macAddress) !== undefined,
  };
}

export const getGroupIdsOf = (state: AppState, macAddress: string) =>
  isApplianceInGroup(macAddress, getAppliancesGroup(state)).map(({ id }) => id);

/** Of all the groups that the unit is in. */
export const getSchedulesOfGroups = (state: AppState, macAddress: string) =>
  getGroupIdsOf(state, macAddress).flatMap((id) => airConditionerSlice.selectors.getSchedulesOfGroup(state, id) ?? []);
