import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import { getWashDrySteamCyclesDuration } from '@/appliances/model/durations/cycleDurations';
import { entryAt } from '@/programs/engine/model/values';
import type { ProgramListEntry } from '@/programs/model/ProgramListEntry';
import type { InverterPreset } from '@/services/model/records/scenarios';

/** The minutes of a scenario's program: from its table of times, else from the list or its definition. */
export function scenarioDuration(
  applianceType: string,
  commands: ApplianceCommands | undefined,
  command: InverterPreset['command'],
  programList: readonly Pick<ProgramListEntry, 'key' | 'duration'>[] = [],
): number | undefined {
  const definition = commands?.startProgram?.[command?.programName ?? ''];
  if (!command || !definition?.parameters) return undefined;
  const values = command.parameters ?? mapCommandParameters(definition.parameters);
  const ancillaries = mapCommandParameters(definition.ancillaryParameters);
  const { remainingTimes } = definition;
  const computed = remainingTimes
    ? getWashDrySteamCyclesDuration(applianceType, values, ancillaries, remainingTimes)
    : undefined;
  const listed = programList.find(({ key }) => key === command.programName)?.duration ?? Number(definition.duration);
  const kind = command.ancillaryParameters?.programType === 'W+D' ? 'W+D' : 'standard';
  return computed || listed || Number(entryAt(entryAt(definition, 'durations'), kind)) || 0;
}
