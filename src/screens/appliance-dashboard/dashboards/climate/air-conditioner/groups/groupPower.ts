import type { AppState } from '@/app/core/AppState';
import type { AppThunk } from '@/app/core/storeHandle';
import { commandRequest } from '@/appliances/commandRequest';
import { getActiveApplianceFromGroup } from '@/appliances/groups/state/activeGroup';
import type { Appliance } from '@/appliances/model/Appliance';
import type { CommandDetails } from '@/appliances/model/CommandOrder';
import type { CommandName, CommandPayload } from '@/appliances/model/CommandPayload';
import { commandValues } from '@/appliances/model/commandValues';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { expectedParameters } from '@/appliances/state/expectedParameters';
import { getAirConditionerPower } from '../state/unitFacts';
import { getConnectedMembers, getMembers } from './state/groupFacts';

const { actions, selectors } = appliancesSlice;
const AUTO = 'PROGRAMS.AC.IOT_AUTO';

/** The active group counts as running while any of its members is. */
export function getGroupPower(state: AppState) {
  const members = getMembers(state).map(({ macAddress }) => getAirConditionerPower(state, macAddress));
  return {
    isOn: members.some(({ isOn }) => isOn),
    isWaiting: members.some(({ isWaiting }) => isWaiting),
    hasFailed: members.some(({ hasFailed }) => hasFailed),
  };
}

/** The payload that toggles the active group's power; undefined while it can't be switched on without its programs. */
export function groupPowerPayload(state: AppState): { commands: CommandPayload[] } | undefined {
  const members = getConnectedMembers(state);
  const toEach = (commandName: CommandName, detailsFor?: (unit: Appliance) => CommandDetails) => ({
    commands: members.flatMap(
      (unit) => commandRequest(state, unit.macAddress, commandName, detailsFor?.(unit))?.sendCommandPayload ?? [],
    ),
  });
  // Whatever else the units' dictionaries list for a stop, nothing else changes.
  if (getGroupPower(state).isOn) return toEach('stopProgram', () => ({ definition: {} }));

  const speaker = getActiveApplianceFromGroup(state)?.macAddress ?? '';
  const definition = selectors.getCommandsOf(state, speaker)?.startProgram?.[AUTO];
  if (!definition) return undefined;
  // Each member keeps its current values, as far as the program allows them.
  return toEach('setParameters', ({ macAddress }) => {
    const ownValues = expectedParameters(state, macAddress);
    return { definition, choices: { ...commandValues(definition.parameters, { ownValues }), onOffStatus: '1' } };
  });
}

/** Returns whether a command was sent. If not, the programs are requested. */
export const toggleGroup = (): AppThunk<boolean> => (dispatch, getState) => {
  const payload = groupPowerPayload(getState());
  const speaker = getActiveApplianceFromGroup(getState());
  if (payload) dispatch(actions.sendGroupCommands(payload));
  else if (speaker) dispatch(actions.retrieveApplianceCommands(speaker.macAddress));
  return !!payload;
};
