/*
 * Finds how long a scenario's program runs by trying several sources in turn; undefined means an
 * unknown program, 0 a known one without a duration.
 */
import { durationIn, MINUTE_MS } from '@/app/core/durations';
import type { Reading } from '@/app/core/units';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import { getWashDrySteamCyclesDuration } from '@/appliances/model/durations/cycleDurations';
import { entryAt } from '@/programs/engine/model/values';
import type { InverterPreset } from '@/services/model/records/scenarios';

/** The minutes of a scenario's program: from its table of times, else the ones in its definition. */
export function scenarioDuration(
  applianceType: string,
  commands: ApplianceCommands | undefined,
  command: InverterPreset['command'],
): number | undefined {
  const definition = commands?.startProgram?.[command?.programName ?? ''];
  if (!command || !definition?.parameters) return undefined;
  // The command's parameters replace the definition's defaults as a whole; the two aren't merged.
  const values = command.parameters ?? mapCommandParameters(definition.parameters);
  const ancillaries = mapCommandParameters(definition.ancillaryParameters);
  const { remainingTimes } = definition;
  const computed = remainingTimes
    ? getWashDrySteamCyclesDuration(applianceType, values, ancillaries, remainingTimes)
    : undefined;
  const kind = command.ancillaryParameters?.programType === 'W+D' ? 'W+D' : 'standard';
  // With ||, a result of 0 or NaN also moves on to the next source. "PT1H30M" gives 90; durations
  // of 60 and 200 give 200 for "W+D" and 60 otherwise.
  return (
    computed ||
    durationIn(MINUTE_MS, definition.duration as Reading) ||
    Number(entryAt(entryAt(definition, 'durations'), kind)) ||
    0
  );
}
