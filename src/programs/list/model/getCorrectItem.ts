import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { withoutUnit } from '@/appliances/model/laundryUnits';

/** A program of the dictionary; on request with its parameters named as in an appliance of one unit. */
export function getCorrectItem(
  commands: ApplianceCommands | undefined,
  programName: string,
  stripsUnit = false,
): CommandDefinition | undefined {
  const program = commands?.startProgram?.[programName];
  if (!program || !stripsUnit) return program;
  return {
    ...program,
    parameters: withoutUnit(program.parameters ?? {}),
    parametersFlat: withoutUnit(program.parametersFlat ?? {}),
    ancillaryParameters: withoutUnit(program.ancillaryParameters ?? {}),
    ancillaryParametersFlat: withoutUnit(program.ancillaryParametersFlat ?? {}),
  };
}
