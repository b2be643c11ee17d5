/*
 * Looks up a program by name in an appliance's commands and, on request, passes its four parameter
 * maps through `withoutUnit`. Without commands or without that program the result is undefined.
 */
import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { withoutUnit } from '@/appliances/model/laundryUnits';

/** A program of the dictionary, optionally without the prefixes that a laundry centre's parameters have. */
export function getCorrectItem(
  commands: ApplianceCommands | undefined,
  programName: string,
  stripsUnit = false,
): CommandDefinition | undefined {
  const program = commands?.startProgram?.[programName];
  if (!program || !stripsUnit) return program;
  // Builds a new object, so the dictionary's entry keeps its own maps; a missing map becomes an
  // empty one.
  return {
    ...program,
    parameters: withoutUnit(program.parameters ?? {}),
    parametersFlat: withoutUnit(program.parametersFlat ?? {}),
    ancillaryParameters: withoutUnit(program.ancillaryParameters ?? {}),
    ancillaryParametersFlat: withoutUnit(program.ancillaryParametersFlat ?? {}),
  };
}
