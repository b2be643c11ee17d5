import {
  mapApplianceAttributes,
  type ApplianceCommands,
  type ApplianceModel,
  type CommandDefinition,
  type ParameterDefinitions,
} from '@/appliances/model/ApplianceCommands';
import { isRecord } from '@/services/model/shape';
import type { CommandSource } from '../ProgramCommand';
import { entryAt, firstGiven, ON, readTable } from '../values';

type Slots = Pick<ApplianceCommands, 'options'> | undefined;

const switchedOn = (keys: readonly string[], selected: CommandSource | undefined) =>
  Object.entries(selected?.command?.parameters ?? {}).flatMap(([key, value]) =>
    value === ON && keys.includes(key) ? [key] : [],
  );

/** The slot names of the options that are on; undefined for an option without a slot. */
export const getAllSelectedOptions = (keys: readonly string[], selected: CommandSource | undefined, commands: Slots) =>
  switchedOn(keys, selected).map((key) => Object.entries(commands?.options ?? {}).find(([, own]) => own === key)?.[0]);

/**
 * `optCompatibility` lists for a program's function the largest sets of options that run together:
 * {"2": [["halfLoad", "express"], ["halfLoad", "extraDry"]]}. A function that it doesn't name takes any.
 */
export function isCombinationAllowed(
  compatibility: unknown,
  functionalId: string | undefined,
  keys: readonly string[],
) {
  const sets = entryAt(readTable(compatibility), functionalId);
  return !Array.isArray(sets) || sets.some((set) => Array.isArray(set) && keys.every((key) => set.includes(key)));
}

/** The options that are compatible with the chosen ones, by the model's `optCompatibility`. */
export function getCompatibleOptionsByOptCompatibilityQ42(
  ancillaries: ParameterDefinitions | undefined,
  model: ApplianceModel | undefined,
  selected: CommandSource | undefined,
  keys: readonly string[],
): Record<string, true>[] {
  const { optCompatibility } = mapApplianceAttributes(model?.attributes);
  const functionalId = firstGiven(ancillaries?.functionalId?.fixedValue);
  const chosen = switchedOn(keys, selected);
  return keys
    .filter((key) => isCombinationAllowed(optCompatibility, functionalId, [...chosen, key]))
    .map((key) => ({ [key]: true }));
}

/** The same for programs whose table of remaining times tells it. They allow two options at most. */
export function getCompatibleOptionsByRemainingTimesQ42(
  selected: CommandSource | undefined,
  program: CommandDefinition | undefined,
  keys: readonly string[],
  commands: Slots,
): Record<string, true> {
  const chosen = getAllSelectedOptions(keys, selected, commands);
  const partners = chosen.length === 1 && entryAt(program?.remainingTimes, 'opts', chosen[0]);
  const names = [...chosen.slice(0, 2), ...(isRecord(partners) ? Object.keys(partners) : [])];
  return Object.fromEntries(
    names.flatMap((name) => {
      const key = name && commands?.options?.[name];
      return key ? [[key, true] as const] : [];
    }),
  );
}
