import type { ApplianceCommands } from '../ApplianceCommands';
import { calculateOneProgramsDuration } from './programDurations';

const timed = new Set<string | undefined>(['WM', 'WD', 'DW', 'TD', 'LC']);

/** Gives each program of laundry and dishwashers its `durations`: once, when its dictionary comes. */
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
