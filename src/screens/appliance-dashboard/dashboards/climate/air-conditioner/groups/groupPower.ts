import type { AppState } from '@/app/core/AppState';
import type { AppThunk } from '@/app/core/storeHandle';
import { getActiveApplianceFromGroup, getActiveGroupLastCommands } from '@/appliances/groups/state/activeGroup';
import { buildCommand } from '@/appliances/mapSendCommandPayload';
import type { Appliance } from '@/appliances/model/Appliance';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { CommandName, CommandPayload } from '@/appliances/model/CommandPayload';
import { commandValues } from '@/appliances/model/commandValues';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getAirConditionerPower } from '../state/unitFacts';
import { programNameOf } from '../model/programNameOf';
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

/** Each member keeps its current values, as far as the program allows them. */
export const getAllAppliancesCurrentProgramParameters = (members: readonly Appliance[], program: CommandDefinition) =>
  members.map((appliance) => ({
    appliance,
    parameters: commandValues(program.parameters, { ownValues: appliance.lastShadow?.parameters }),
  }));

export const getSendGroupCommandsPayload = (
  members: ReturnType<typeof getAllAppliancesCurrentProgramParameters>,
  definition: CommandDefinition,
  commandName: CommandName,
): { commands: CommandPayload[] } => ({
  commands: members.map(({ appliance, parameters }) =>
    buildCommand({ appliance, commandName, definition, choices: parameters }),
  ),
});

/** The payload that toggles the active group's power; undefined until its programs are loaded. */
export function groupPowerPayload(state: AppState) {
  const { isOn } = getGroupPower(state);
  const programs = selectors.getCommandsOf(state, getActiveApplianceFromGroup(state)?.macAddress ?? '')?.startProgram;
  const program = programs?.[(isOn && programNameOf(getActiveGroupLastCommands(state)?.[0])) || AUTO];
  if (!program) return undefined;
  const payload = getSendGroupCommandsPayload(
    getAllAppliancesCurrentProgramParameters(getConnectedMembers(state), program),
    program,
    'setParameters',
  );
  if (!isOn) return payload;
  const stop = (command: CommandPayload): CommandPayload => ({
    ...command,
    commandName: 'stopProgram',
    parameters: { ...command.parameters, onOffStatus: '0' },
  });
  return { commands: payload.commands.map(stop) };
}

/** Returns whether a command was sent. If not, the programs are requested. */
export const toggleGroup = (): AppThunk<boolean> => (dispatch, getState) => {
  const payload = groupPowerPayload(getState());
  const speaker = getActiveApplianceFromGroup(getState());
  if (payload) dispatch(actions.sendGroupCommands(payload));
  else if (speaker) dispatch(actions.retrieveApplianceCommands(speaker.macAddress));
  return !!payload;
};
