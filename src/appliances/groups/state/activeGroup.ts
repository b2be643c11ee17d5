import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { ofActive } from '../../state/activeAppliance';
import { appliancesSlice } from '../../state/appliancesSlice';
import { getGroupCommands } from '../model/getGroupCommands';

const { selectors } = appliancesSlice;

/** The data of the group whose dashboard is open. Its id is stored where an appliance's id would be. */
export const getActiveApplianceGroup = (state: AppState) => {
  const id = selectors.getActiveApplianceId(state);
  return selectors.getAppliancesGroup(state).find((group) => group.id === id);
};

/** The appliance that represents the open group: its first one that hasn't been removed from the account. */
export const getActiveApplianceFromGroup = (state: AppState) =>
  getActiveApplianceGroup(state)
    ?.appliances.map((macAddress) => selectors.getAppliance(state, macAddress))
    .find(Boolean);

/** By group id, the programs that all members offer. It's updated as their dictionaries are loaded. */
export const getCommonPrograms = createSelector(
  [selectors.getAppliancesGroup, selectors.getApplianceCommands],
  (groups, commands): Record<string, string[] | undefined> => Object.assign({}, ...getGroupCommands(groups, commands)),
);

export const getActiveApplianceGroupCommands = ofActive((state, id) => getCommonPrograms(state)[id]);
export const getActiveGroupLastCommands = ofActive(selectors.getLastCommandsOfGroup);
export const getActiveGroupLastCommandsAppliancesStatus = ofActive(selectors.getStatusOfGroup);
