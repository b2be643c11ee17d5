/*
 * Gathers from the state what a command needs and has `buildCommand` make the payload. Callers may
 * give any detail themselves; what they leave out is filled in from the appliance's stored
 * commands, its type and its units. The result is ready to be dispatched, but nothing is sent
 * here.
 */
import type { AppState } from '@/app/core/AppState';
import { translate } from '@/app/core/translate';
import { buildCommand } from './mapSendCommandPayload';
import type { Appliance } from './model/Appliance';
import type { ApplianceCommands } from './model/ApplianceCommands';
import { isLC } from './model/ApplianceType';
import type { CommandDetails } from './model/CommandOrder';
import type { CommandName, SendCommandRequest } from './model/CommandPayload';
import { CONTROLS } from './model/commandsRecord';
import { plainStartChoices } from './model/durations/plainStart';
import { unitInSight, unitOfProgram } from './model/laundryUnits';
import { appliancesSlice } from './state/appliancesSlice';
import { expectedParameters } from './state/expectedParameters';

const { getAllApplianceTypeOptions, getAppliance, getCommandsOf } = appliancesSlice.selectors;

function controlOf(commands: ApplianceCommands | undefined, commandName: CommandName) {
  const control = CONTROLS.find((name) => name === commandName);
  return control && commands?.[control];
}

/** A laundry centre's command goes to one of its units: the one at work, whichever was looked at last. */
function unitOf(appliance: Appliance, commandName: CommandName, programName = '') {
  // An empty unit means that the parameters go without a prefix. Settings never get a unit here,
  // even for a laundry centre.
  if (!isLC(appliance.applianceTypeName) || commandName === 'setParameters') return '';
  // A start follows its program's name. For the rest the stored `unitName` is cleared, as it tells
  // which unit was looked at and would otherwise sway the choice.
  return commandName === 'startProgram'
    ? unitOfProgram(programName)
    : unitInSight({ ...appliance, unitName: undefined });
}

/** Builds a command for `sendApplianceCommand`; undefined when the appliance no longer exists. */
export function commandRequest(
  state: AppState,
  macAddress: string,
  commandName: CommandName,
  { keepsOwnValues, context, ...details }: CommandDetails = {},
): SendCommandRequest | undefined {
  const appliance = getAppliance(state, macAddress);
  if (!appliance) return undefined;
  // The stored definition is only looked up as a default, when the caller gives none.
  const { definition = controlOf(getCommandsOf(state, macAddress), commandName) } = details;
  // Set for starts only, so that default choices and the program's translated name never slip into
  // a pause, stop or setting.
  const program = commandName === 'startProgram' ? definition : undefined;
  // The details are spread first and the computed values follow, so each of those that a caller
  // may set falls back with `??` instead of overwriting it.
  const sendCommandPayload = buildCommand({
    ...details,
    appliance,
    commandName,
    definition,
    unit: details.unit ?? unitOf(appliance, commandName, details.programName ?? definition?.programName),
    choices: details.choices ?? (program && plainStartChoices(program)),
    prStr: details.prStr ?? (program?.prStr && translate(program.prStr)),
    ownValues: keepsOwnValues ? expectedParameters(state, macAddress) : undefined,
    options: getAllApplianceTypeOptions(state)[appliance.applianceTypeName],
  });
  // The context comes first, so it can add fields but not replace the command or the address.
  return { ...context, commandName, sendCommandPayload, applianceMacAddress: macAddress };
}
