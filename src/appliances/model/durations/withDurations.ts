import type { ApplianceCommands } from '../ApplianceCommands';
import { calculateOneProgramsDuration } from './programDurations';

const timed = new Set<string | undefined>(['WM', 'WD', 'DW', 'TD', 'LC']);

/** Adds `durations` to each program of laundry appliances and dishwashers, once when the dictionary is loaded. */
export function withDurations(commands: ApplianceCommands): ApplianceCommands {
  const { applianceModel, options, startProgram } = commands;
  const applianceType = applianceModel?.applianceTypeName;
  if (!startProgram || !timed.has(applianceType)) return commands;
  const programs = Object.entries(startProgram).map(([name, program]) => {
    const { remainingTimes } = program ?? {};
    const { attributes } = applianceModel ?? {};
    const dictionaryParams = program ?? {};
    const durations = calculateOneProgramsDuration({
      applianceType,
      remainingTimes,
      attributes,
      options,
      dictionaryParams,
    });
    return [name, { ...program, durations }];
  });
  return { ...commands, startProgram: Object.fromEntries(programs) };
}
