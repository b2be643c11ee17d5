import type { ShadowParameters } from '@/appliances/model/Appliance';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import { getCycleDurationInSelection } from '@/appliances/model/durations/getCycleDurationInSelection';
import { parameterOf } from '@/appliances/model/parameterOf';
import { definitionValue, valueFacts } from './programFacts';

export interface RunningProgram {
  /** A text key. */
  title: string;
  /** The settings that it was started with: "40 °C · 1400 rpm". */
  facts: string;
  /** The total duration. */
  minutes?: number;
}

/**
 * The program that an appliance reports; undefined if its dictionary doesn't have it. For the units of a laundry
 * centre, parameter names have the unit as prefix, both in the status and in the dictionary.
 */
export function runningProgramOf(
  applianceType: string,
  parameters: ShadowParameters = {},
  programs: Record<string, CommandDefinition | undefined> = {},
  unit = '',
): RunningProgram | undefined {
  const reported = (name: string) => parameterOf(parameters, unit + name)?.parNewVal;
  if (!reported('prCode')) return undefined;
  const isReported = (program: CommandDefinition | undefined) =>
    ['prCode', 'prPosition'].every(
      (name) => String(definitionValue(program?.parameters?.[unit + name]) ?? '') === (reported(name) ?? ''),
    );
  const [name, program] = Object.entries(programs).find(([, each]) => isReported(each)) ?? [];
  if (!name || !program) return undefined;

  const names = Object.keys(program.parameters ?? {}).map((each) => each.slice(unit.length));
  const values = Object.fromEntries(names.map((each) => [each, reported(each)]));
  const ancillary = mapCommandParameters(program.ancillaryParameters);
  return {
    title: program.prStr ?? name,
    facts: valueFacts(values),
    minutes: getCycleDurationInSelection(applianceType, values, ancillary, program),
  };
}

/** The names of all status parameters that `runningProgramOf` uses. */
export const parameterNamesOf = (programs: Record<string, CommandDefinition | undefined> = {}) =>
  new Set(Object.values(programs).flatMap((program) => Object.keys(program?.parameters ?? {})));
