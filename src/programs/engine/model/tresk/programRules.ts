import type { Appliance } from '@/appliances/model/Appliance';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { isRecord } from '@/services/model/shape';
import type { CommandValues } from '../ProgramCommand';
import { entryAt, firstGiven, readTable } from '../values';

export const INSTALLATION_TYPE = '$installationType';

/** Nested keys: the parameter, the field of the appliance that decides, and that field's value. */
export const ruleTableOf = (program: CommandDefinition | undefined) =>
  readTable(program?.ancillaryParameters?.programRules?.fixedValue);

/**
 * The values with the program's rules applied; of two rules for one parameter the later wins. A rule that depends on
 * the dry level uses `dryLevel` where it's given, and sets its parameter to undefined for an unknown level.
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
