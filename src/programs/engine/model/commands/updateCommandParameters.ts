/*
 * Works out which parameters follow from a set of choices. Each choice is compared with the
 * current value and, if it repeats it, usually gives way to the default that the program's
 * definition names.
 */
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { strippedProgram } from '../definitions';
import { hasHalfLoadProOption, isDiverterLevelOption, isHalfLoadOption } from '../options/halfLoad';
import { withParameters, type ProgramCommand, type Values } from '../ProgramCommand';
import { OFF } from '../values';

export const RemainingTimeOthersKeys = { DRY_LEVEL: 'dryLevel' } as const;

/** Lays choices over a command. To choose a value a second time takes it back. */
export function updateCommandParameters<Selected extends ProgramCommand>(
  selected: Selected,
  commands: ApplianceCommands | undefined,
  changes: Values,
  washingType?: string,
  resetsDrying = true,
): Selected {
  const { programName, parameters } = selected.command;
  const definitions = strippedProgram(commands?.startProgram?.[programName]).parameters;

  function chosen(name: string, value: string | undefined) {
    const current = parameters[name];
    if (value && isDiverterLevelOption(name)) return value;
    if (value === current && isHalfLoadOption(name) && hasHalfLoadProOption(commands?.applianceModel)) return value;
    // An empty text counts as a repeat and goes on to the default. With temp at 60 and an enum
    // default of 40, choosing 60 or '' gives 40, while 30 is simply taken.
    if (!current || (value !== current && value !== '')) return value;
    const { typology, defaultValue = '' } = definitions[name] ?? {};
    const hasDefault = (typology === 'enum' || typology === 'range') && name !== RemainingTimeOthersKeys.DRY_LEVEL;
    return hasDefault ? String(defaultValue) : current;
  }

  // The dryness comes last, so for a plain wash it overrides one among the changes.
  return withParameters(selected, {
    ...Object.fromEntries(Object.entries(changes).map(([name, value]) => [name, chosen(name, value)])),
    ...(washingType === WashingTypes.WASH && resetsDrying && { dryLevel: OFF }),
  });
}
