import type { ShadowParameters } from '@/appliances/model/Appliance';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import { getCycleDurationInSelection } from '@/appliances/model/durations/getCycleDurationInSelection';
import { parameterOf } from '@/appliances/model/parameterOf';
import { definitionValue, valueFacts } from './programFacts';

export interface RunningProgram {
  /** A text key. */
  title: string;
  /** What it was started with: "40 °C · 1400 rpm". */
  facts: string;
  /** How long it takes in all. */
  minutes?: number;
}

/**
 * The program that an appliance reports; nothing when its dictionary doesn't know that one. The units of a laundry
 * centre put their name before each parameter, here and there.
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

/** All that `runningProgramOf` reads of an appliance's status. */
export const parameterNamesOf = (programs: Record<string, CommandDefinition | undefined> = {}) =>
  new Set(Object.values(programs).flatMap((program) => Object.keys(program?.parameters ?? {})));
