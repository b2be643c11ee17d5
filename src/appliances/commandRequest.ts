import type { AppState } from '@/app/core/AppState';
import { translate } from '@/app/core/translate';
import { buildCommand } from './mapSendCommandPayload';
import type { ApplianceCommands } from './model/ApplianceCommands';
import type { CommandDetails } from './model/CommandOrder';
import type { CommandName, SendCommandRequest } from './model/CommandPayload';
import { plainStartChoices } from './model/durations/plainStart';
import { appliancesSlice } from './state/appliancesSlice';

const { getAllApplianceTypeOptions, getAppliance, getCommandsOf } = appliancesSlice.selectors;

const controlOf = (commands: ApplianceCommands | undefined, name: CommandName) =>
  name === 'stopProgram' || name === 'pauseProgram' || name === 'resumeProgram' ? commands?.[name] : undefined;

/** Builds a command for `sendApplianceCommand`; undefined when the appliance no longer exists. */
export function commandRequest(
  state: AppState,
  macAddress: string,
  commandName: CommandName,
  { keepsOwnValues, context, ...details }: CommandDetails = {},
): SendCommandRequest | undefined {
  const appliance = getAppliance(state, macAddress);
  if (!appliance) return undefined;
  const { definition = controlOf(getCommandsOf(state, macAddress), commandName) } = details;
  const program = commandName === 'startProgram' ? definition : undefined;
  const sendCommandPayload = buildCommand({
    ...details,
    appliance,
    commandName,
    definition,
    choices: details.choices ?? (program && plainStartChoices(program)),
    prStr: details.prStr ?? (program?.prStr && translate(program.prStr)),
    ownValues: keepsOwnValues ? appliance.lastShadow?.parameters : undefined,
    options: getAllApplianceTypeOptions(state)[appliance.applianceTypeName],
  });
  return { ...context, commandName, sendCommandPayload, applianceMacAddress: macAddress };
}
