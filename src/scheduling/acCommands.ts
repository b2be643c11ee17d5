import { buildCommand } from '@/appliances/mapSendCommandPayload';
import type { Appliance, ShadowParameters } from '@/appliances/model/Appliance';
import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { CommandName, CommandPayload } from '@/appliances/model/CommandPayload';
import type { Choices } from '@/appliances/model/commandValues';
import { isRemoteVisible, updateProgramRulesParameters } from './model/programRules';

const withRules = (
  command: CommandPayload,
  originalCommand?: CommandDefinition,
  activeAppliance?: Partial<Appliance>,
) => ({
  ...command,
  ...updateProgramRulesParameters({ ...command, originalCommand, activeAppliance }),
});

/**
 * Any command to an air conditioner. A parameter has its fixed value, else the override, else the unit's own value
 * where the command allows it, else its default. What the rules fix for the installation holds over all of these.
 */
export function getAcSendCommandPayload(
  shadowParameters: ShadowParameters | undefined,
  programName: string | null | undefined,
  definition: CommandDefinition | undefined,
  commandName: CommandName,
  macAddress: string,
  overrides?: Choices,
  installationType?: string,
): CommandPayload {
  const command = buildCommand({
    appliance: { macAddress, applianceTypeName: 'AC' },
    commandName,
    definition,
    choices: overrides,
    ownValues: shadowParameters,
    programName: programName || undefined,
  });
  return installationType ? withRules(command, definition, { unitConfiguration: installationType }) : command;
}

export interface ProgramEntry {
  command: CommandPayload;
  isFavorite: boolean;
}

/** The start of one program, at its own temperature. Nothing for a unit that hasn't reported, or lacks the program. */
export function getGroupProgramCommand(
  programName: string,
  appliance: Appliance | undefined,
  commands: Pick<ApplianceCommands, 'startProgram'> | undefined,
): ProgramEntry | undefined {
  const shadow = appliance?.lastShadow?.parameters;
  const program = commands?.startProgram?.[programName];
  if (!shadow || !program) return undefined;
  const tempSel = program.parameters?.tempSel?.defaultValue ?? '';
  const command = getAcSendCommandPayload(shadow, programName, program, 'startProgram', appliance.macAddress, {
    tempSel,
  });
  return { command: withRules(command, program, appliance), isFavorite: false };
}

/** The starts of all programs that the app may offer for this unit. */
export const getProgramsList = (
  programs: ApplianceCommands['startProgram'],
  appliance: Appliance | undefined,
  showsAll = false,
): ProgramEntry[] =>
  Object.entries(programs ?? {})
    .filter(([, program]) => showsAll || isRemoteVisible(program, appliance?.unitConfiguration))
    .flatMap(([name]) => getGroupProgramCommand(name, appliance, { startProgram: programs }) ?? []);
