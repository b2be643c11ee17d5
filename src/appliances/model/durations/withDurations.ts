/*
 * Adds calculated durations to the start programs of a dictionary. The given dictionary stays
 * untouched: a copy with new programs is returned, or the same object when there is nothing to
 * time.
 */
import type { ApplianceCommands } from '../ApplianceCommands';
import { calculateOneProgramsDuration } from './programDurations';

const timed = new Set<string | undefined>(['WM', 'WD', 'DW', 'TD', 'LC']);

/** Adds `durations` to each program of laundry appliances and dishwashers, once when the dictionary is loaded. */
export function withDurations(commands: ApplianceCommands): ApplianceCommands {
  const { applianceModel, options, startProgram } = commands;
  const { applianceTypeName: applianceType, attributes } = applianceModel ?? {};
  if (!startProgram || !timed.has(applianceType)) return commands;
  const programs = Object.entries(startProgram).map(([name, program]) => {
    // A null program counts as an empty definition and still gets `durations`, with an undefined
    // `standard`.
    const dictionaryParams = program ?? {};
    const { remainingTimes } = dictionaryParams;
    const known = { applianceType, remainingTimes, attributes, options, dictionaryParams };
    return [name, { ...program, durations: calculateOneProgramsDuration(known) }];
  });
  return { ...commands, startProgram: Object.fromEntries(programs) };
}
