import type { Appliance } from '@/appliances/model/Appliance';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { isRecord } from '@/services/model/shape';
import type { AncillaryValues } from '@/appliances/model/CommandPayload';
import type { Values } from '../ProgramCommand';
import { entryAt, firstGiven, readTable } from '../values';

export const INSTALLATION_TYPE = '$installationType';

/** Nested keys: the parameter, the field of the appliance that decides, and that field's value. */
export const ruleTableOf = (program: CommandDefinition | undefined) =>
  readTable(program?.ancillaryParameters?.programRules?.fixedValue);

/**
 * The values with the program's rules applied; of two rules for one parameter the later wins. A rule that depends on
 * the dry level uses `dryLevel` where it's given, and sets its parameter to undefined for an unknown level.
 */
function ruled<Parameters extends object>(
  values: Parameters,
  table: Readonly<Record<string, unknown>>,
  appliance: Partial<Appliance> | undefined,
  dryLevel?: string,
): Parameters {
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

interface RuledCommand<Parameters, Ancillaries> {
  activeAppliance: Partial<Appliance> | undefined;
  originalCommand: CommandDefinition | undefined;
  parameters: Parameters;
  ancillaryParameters: Ancillaries;
}

/** Applies the program's rules for this appliance to both kinds of values. */
export function updateProgramRulesParameters<Parameters extends object, Ancillaries extends object>(
  { activeAppliance, originalCommand, parameters, ancillaryParameters }: RuledCommand<Parameters, Ancillaries>,
  dryLevel?: string,
) {
  const table = ruleTableOf(originalCommand);
  if (Object.keys(table).length === 0) return { parameters, ancillaryParameters };
  return {
    parameters: ruled(parameters, table, activeAppliance, dryLevel),
    ancillaryParameters: ruled(ancillaryParameters, table, activeAppliance),
  };
}

export const updateTreskProgramRulesParameters = (command: RuledCommand<Values, AncillaryValues>) =>
  updateProgramRulesParameters(command, firstGiven(command.ancillaryParameters.dryLevel));
