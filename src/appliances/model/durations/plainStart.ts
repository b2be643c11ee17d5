import type { CommandDefinition, ParameterDefinition } from '../ApplianceCommands';
import { commandValues, mapCommandParameters, type Choices } from '../commandValues';
import { getCycleDurationInSelection } from './getCycleDurationInSelection';
import { WashingTypes } from './WashingTypes';

const dryOnly: readonly unknown[] = [WashingTypes.DRY, WashingTypes.SD];

const mayBeNone = ({ typology, enumValues, minimumValue }: ParameterDefinition = {}) =>
  typology === 'range' ? Number(minimumValue) === 0 : (enumValues?.some((value) => String(value) === '0') ?? false);

/**
 * The values for a start without any choices. A washing program then doesn't dry: the default drying of a washer-dryer
 * only applies when drying is chosen. Programs that always dry keep theirs.
 */
export function plainStartChoices({ parameters, ancillaryParameters }: CommandDefinition): Choices {
  if (dryOnly.includes(mapCommandParameters(ancillaryParameters).programType)) return {};
  const drying = ['dryLevel', 'dryTime', 'dryTimeMM'].filter((name) => mayBeNone(parameters?.[name]));
  return Object.fromEntries(drying.map((name) => [name, '0']));
}

/** The minutes that a program takes when it's started like that. */
export const plainStartMinutes = (applianceType: string, program: CommandDefinition) =>
  getCycleDurationInSelection(
    applianceType,
    commandValues(program.parameters, { choices: plainStartChoices(program) }),
    mapCommandParameters(program.ancillaryParameters),
    program,
  );
