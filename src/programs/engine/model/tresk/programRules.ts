import type { Appliance } from '@/appliances/model/Appliance';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { CommandValues } from '../ProgramCommand';
import { entryAt, firstGiven, isRecord, readTable } from '../values';

export const INSTALLATION_TYPE = '$installationType';

/** By parameter, then by the field of the appliance that decides, then by that field's value. */
export const ruleTableOf = (program: CommandDefinition | undefined) =>
  readTable(program?.ancillaryParameters?.programRules?.fixedValue);

/**
 * The values under a program's rules; of two for one parameter the later wins. A rule on the dry level goes by
 * `dryLevel` where that is given, and leaves its parameter without a value for a level that it doesn't know.
 */
export function ruled<Values extends object>(
  values: Values,
  table: Readonly<Record<string, unknown>>,
  appliance: Partial<Appliance> | undefined,
  dryLevel?: string,
): Values {
  const fields = { ...appliance, [INSTALLATION_TYPE]: appliance?.unitConfiguration };
  const imposed = Object.entries(table).flatMap(([target, rule]) =>
    Object.entries(target in values && isRecord(rule) ? rule : {}).flatMap(([source, byValue]) => {
      const valueAt = (deciding: unknown) => firstGiven(entryAt(byValue, String(deciding), 'fixedValue'));
      if (source === 'dryLevel' && dryLevel) return [[target, valueAt(dryLevel)] as const];
      const value = valueAt(entryAt(fields, source));
      return value === undefined ? [] : [[target, value] as const];
    }),
  );
  return { ...values, ...Object.fromEntries(imposed) };
}

type Parts = Pick<CommandValues, 'parameters' | 'ancillaryParameters'>;

export function updateTreskProgramRulesParameters(
  command: Parts & { activeAppliance: Partial<Appliance> | undefined; originalCommand: CommandDefinition | undefined },
): Parts {
  const { activeAppliance, originalCommand, parameters, ancillaryParameters } = command;
  const table = ruleTableOf(originalCommand);
  if (Object.keys(table).length === 0) return { parameters, ancillaryParameters };
  return {
    parameters: ruled(parameters, table, activeAppliance, firstGiven(ancillaryParameters.dryLevel)),
    ancillaryParameters: ruled(ancillaryParameters, table, activeAppliance),
  };
}
