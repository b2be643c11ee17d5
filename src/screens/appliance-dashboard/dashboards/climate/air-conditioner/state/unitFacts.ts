import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { airConditionerSlice } from '@/scheduling/state/airConditionerSlice';
import { isApplianceInGroup } from '../groups/model/membership';

// Keep the imports small: the cards use this module, so everything it imports is loaded with the home screen.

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

/** The schedules of all groups that the unit belongs to. */
export const getSchedulesOfGroups = (state: AppState, macAddress: string) =>
  getGroupIdsOf(state, macAddress).flatMap((id) => airConditionerSlice.selectors.getSchedulesOfGroup(state, id) ?? []);
