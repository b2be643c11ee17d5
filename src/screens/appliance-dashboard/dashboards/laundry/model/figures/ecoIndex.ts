import type { ApplianceCommands, ParameterDefinitions } from '@/appliances/model/ApplianceCommands';
import { getAllSelectedOptions } from '@/programs/engine/model/options/dishOptions';
import type { CommandSource } from '@/programs/engine/model/ProgramCommand';

type Level = { [option: string]: Level | string | number | undefined };

const MOST_OPTIONS = 3;

/**
 * `table` is JSON, nested by option in the order of the command. Each level is either an index or an object with a
 * `default`.
 */
export function ecoIndexCalculation(current: string | number | undefined, table: string, options: readonly string[]) {
  try {
    const top = JSON.parse(table) as Level;
    if (options.length === 0 || options.length > MOST_OPTIONS) return current || top.default;
    // A missing level before the last one throws an error, which is handled like invalid JSON.
    const entry = options.reduce<Level[string]>((level, option) => (level as Level)[option], top);
    return typeof entry === 'object' || options.length === 1 ? (entry as Level | undefined)?.default : entry;
  } catch {
    return current;
  }
}

/** The eco index of a dishwasher program, including the options in `keys` that are switched on. */
export const getEcoIndexLevel = (
  { ecoIndex, ecoIndexOpts }: ParameterDefinitions,
  selected: CommandSource | undefined,
  keys: readonly string[],
  commands: ApplianceCommands | undefined,
) =>
  ecoIndexCalculation(
    ecoIndex?.fixedValue,
    String(ecoIndexOpts?.enumValues?.[0]),
    getAllSelectedOptions(keys, selected, commands).map(String),
  );
