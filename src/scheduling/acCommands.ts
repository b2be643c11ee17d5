import { buildCommand } from '@/appliances/mapSendCommandPayload';
import type { Appliance, ShadowParameters } from '@/appliances/model/Appliance';
import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { CommandName, CommandPayload } from '@/appliances/model/CommandPayload';
import type { Choices } from '@/appliances/model/commandValues';
import { updateProgramRulesParameters } from '@/programs/engine/model/tresk/programRules';

/** Adds the values that the command's rules require for this unit. */
export const withRules = (
  command: CommandPayload,
  originalCommand?: CommandDefinition,
  activeAppliance?: Partial<Appliance>,
) => ({
  ...command,
  ...updateProgramRulesParameters({ ...command, originalCommand, activeAppliance }),
});

/**
 * Builds any command to an air conditioner. Each parameter gets its fixed value, else the override, else the value
 * that the unit reports (if the command allows it), else its default. Rules for the installation override all of them.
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

/** Starts a program at its own temperature. Undefined for a unit without a reported status or without the program. */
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
