import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '../../state/appliancesSlice';
import { getGroupCommands } from '../model/getGroupCommands';

const { selectors } = appliancesSlice;

/** What the store holds of the group whose dashboard is open: its id stands where an appliance's would. */
export const getActiveApplianceGroup = (state: AppState) => {
  const id = selectors.getActiveApplianceId(state);
  return selectors.getAppliancesGroup(state).find((group) => group.id === id);
};

/** The appliance that speaks for the open group. */
export const getActiveApplianceFromGroup = (state: AppState) => {
  const [macAddress] = getActiveApplianceGroup(state)?.appliances ?? [];
  return macAddress === undefined ? undefined : selectors.getAppliance(state, macAddress);
};

/** The type to report for an id that may be a group's: what its members are. Empty when the id is nobody's. */
export function getCorrectActiveApplianceType(state: AppState, type: string | undefined, id: string | null) {
  const groups = selectors.getAppliancesGroup(state);
  if (type || groups.length === 0) return type;
  const [macAddress = ''] = groups.find((group) => group.id === id)?.appliances ?? [];
  return selectors.getAppliance(state, macAddress)?.applianceTypeName ?? '';
}

/** By the group's id, the programs that all its members offer. It follows their dictionaries as they come. */
export const getCommonPrograms = createSelector(
  [selectors.getAppliancesGroup, selectors.getApplianceCommands],
  (groups, commands): Record<string, string[] | undefined> => Object.assign({}, ...getGroupCommands(groups, commands)),
);

const ofActive =
  <Result>(select: (state: AppState, id: string) => Result) =>
  (state: AppState) => {
    const id = selectors.getActiveApplianceId(state);
    return id === null ? undefined : select(state, id);
  };

export const getActiveApplianceGroupCommands = ofActive((state, id) => getCommonPrograms(state)[id]);
export const getActiveGroupLastCommands = ofActive(selectors.getLastCommandsOfGroup);
export const getActiveGroupLastCommandsAppliancesStatus = ofActive(selectors.getStatusOfGroup);
