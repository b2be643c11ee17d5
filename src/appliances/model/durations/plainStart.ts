import type { CommandDefinition, ParameterDefinition } from '../ApplianceCommands';
import { commandValues, mapCommandParameters, type Choices } from '../commandValues';
import { getCycleDurationInSelection } from './getCycleDurationInSelection';
import { WashingTypes } from './WashingTypes';

const dryOnly: readonly unknown[] = [WashingTypes.DRY, WashingTypes.SD];

const mayBeNone = ({ typology, enumValues, minimumValue }: ParameterDefinition = {}) =>
  typology === 'range' ? Number(minimumValue) === 0 : (enumValues?.some((value) => String(value) === '0') ?? false);

/**
 * What a program is started with when nobody has chosen anything. A washing program only washes: the drying that a
 * washer-dryer's dictionary proposes is meant for those who add it. Programs that always dry keep theirs.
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
