import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { airConditionerSlice } from '@/scheduling/state/airConditionerSlice';
import { isApplianceInGroup } from '../groups/model/membership';

// Keep the imports small: the cards use this module, so everything it imports is loaded with the home screen.

const { getAppliance, getAppliancesGroup, getCommandProblemOf, getCommandUnderWayOf, isStopOverdue } =
  appliancesSlice.selectors;

export const getIsRunning = (state: AppState, macAddress: string) =>
  getAppliance(state, macAddress)?.lastShadow?.parameters?.onOffStatus?.parNewVal === '1';

/** Only a command that switches the unit makes its power button wait: it can be switched off during any other. */
export function getAirConditionerPower(state: AppState, macAddress: string) {
  const isConnected = getAppliance(state, macAddress)?.connectionStatus?.category === 'CONNECTED';
  const isRunning = getIsRunning(state, macAddress);
  const ordered = getCommandUnderWayOf(state, macAddress)?.parameters?.onOffStatus;
  return {
    isOn: isConnected && isRunning,
    isWaiting: ordered !== undefined && ordered !== (isRunning ? '1' : '0') && !isStopOverdue(state, macAddress),
    hasFailed: getCommandProblemOf(state, macAddress) !== undefined,
  };
}

export const getGroupIdsOf = (state: AppState, macAddress: string) =>
  isApplianceInGroup(macAddress, getAppliancesGroup(state)).map(({ id }) => id);

/** The schedules of all groups that the unit belongs to. */
export const getSchedulesOfGroups = (state: AppState, macAddress: string) =>
  getGroupIdsOf(state, macAddress).flatMap((id) => airConditionerSlice.selectors.getSchedulesOfGroup(state, id) ?? []);
