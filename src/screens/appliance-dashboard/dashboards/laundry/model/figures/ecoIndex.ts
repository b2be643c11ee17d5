import type { ApplianceCommands, ParameterDefinitions } from '@/appliances/model/ApplianceCommands';
import { getAllSelectedOptions } from '@/programs/engine/model/options/dishOptions';
import type { CommandSource } from '@/programs/engine/model/ProgramCommand';

type Level = { [option: string]: Level | string | number | undefined };

const MOST_OPTIONS = 3;

/** The table is nested by option, in the order of the command; each level holds its index, or has it as `default`. */
export function ecoIndexCalculation(current: string | number | undefined, table: string, options: readonly string[]) {
  try {
    const top = JSON.parse(table) as Level;
    if (options.length === 0 || options.length > MOST_OPTIONS) return current || top.default;
    // A level that is missing above the last one throws, like a table that can't be read.
    const entry = options.reduce<Level[string]>((level, option) => (level as Level)[option], top);
    return typeof entry === 'object' || options.length === 1 ? (entry as Level | undefined)?.default : entry;
  } catch {
    return current;
  }
}

/** A dishwasher program's eco index with those of the options `keys` that are switched on. */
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
