/*
 * Decides whether a card shows a countdown, and to what. `activityTime` first rules out missing
 * times and untimed programs, then treats a scheduled start apart from a running program. For a
 * schedule without a known delay it works the wait out from `cycleMinutes`, which looks the
 * current program up in the appliance's commands.
 */
import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import { getCycleDurationInSelection } from '@/appliances/model/durations/getCycleDurationInSelection';
import type { Phase } from '@/appliances/model/phases/Phase';
import { specialProgramKeys } from '@/appliances/model/phases/specialPrograms';
import { waterHeaterSeriesCodes } from '@/appliances/model/series';

const { UB3, WQ5, KZ8, NV6, UB5 } = waterHeaterSeriesCodes;
const { TUMBLING, CHECKUP, CHECKUP_TD } = specialProgramKeys;

/**
 * Phases in which the minutes left are shown. PAUSE isn't among them, so a paused program has no
 * countdown.
 */
const running = new Set<Phase | undefined>([
  ...(['WEIGHTING', 'PRE_WASHING', 'COLD_PRE_WASH', 'HOT_PRE_WASH', 'WASHING', 'RINSE', 'HOT_RINSE', 'SPIN'] as const),
  ...(['STEAM', 'REFRESH', 'DRYING', 'HEAT_STROKE', 'COOLDOWN', 'TUMBLING', 'RUNNING'] as const),
  ...(['HEATING', 'KEEP_WARM', 'PREHEATING', 'COOKING', 'BLENDING'] as const),
]);
/** Series of water heaters that show a time also in the ready state. */
const timedAtRest = new Set<string | undefined>([UB3, WQ5, KZ8, NV6, UB5]);
/**
 * Compared with the program's name, not the phase: a TUMBLING phase inside another program keeps
 * its time.
 */
const untimedPrograms = new Set<string | undefined>([TUMBLING, CHECKUP, CHECKUP_TD]);

export const isRunningPhase = (phase: Phase | undefined) => running.has(phase);

/**
 * An ended activity may still hold its program's name, which must not count as current.
 */
export const currentProgramOf = ({ lastActivity }: Appliance) =>
  lastActivity?.activityEnded ? undefined : lastActivity?.programName;

/**
 * The program's length in minutes: a fixed value if there is one, else the duration computed from
 * its parameters. It is 0 if neither is known, and the caller then takes all the minutes left as
 * waiting time.
 */
function cycleMinutes(appliance: Appliance, commands: ApplianceCommands | undefined) {
  const program = commands?.startProgram?.[currentProgramOf(appliance) ?? ''];
  if (!program) return 0;
  const { remainingTime }: { remainingTime?: { fixedValue?: string | number } } = program.remainingTimes ?? {};
  const values = mapCommandParameters(program.parameters);
  const ancillary = mapCommandParameters(program.ancillaryParameters);
  return (
    numberOf(remainingTime?.fixedValue) ??
    getCycleDurationInSelection(appliance.applianceTypeName, values, ancillary, program, commands) ??
    0
  );
}

interface Moment {
  phase: Phase | undefined;
  minutesLeft: number | null;
  delayLeft: number | null;
  commands?: ApplianceCommands;
}

/** "1h 35m left", "20m to start", or undefined. */
export function activityTime(
  appliance: Appliance,
  { phase, minutesLeft, delayLeft, commands }: Moment,
): string | undefined {
  // Catches both null and 0. It also comes before the schedule, so a known delay of 80 shows
  // nothing while the minutes left are null.
  if (!minutesLeft || untimedPrograms.has(currentProgramOf(appliance))) return undefined;
  if (phase === 'SCHEDULED') {
    // `minutesLeft` runs to the end of the program, so its length is subtracted: 200 minutes left
    // with a 60-minute cycle give 140, shown as 2h 20m. A delay of 0 is kept by `??` and yields no
    // text.
    const wait = delayLeft ?? minutesLeft - cycleMinutes(appliance, commands);
    // One that waits for cheap energy has no delay.
    return wait > 0 ? `${hoursAndMinutes(wait)} ${translate('MY_APPLIANCES.DASHBOARD.TO_START')}` : undefined;
  }
  if (!running.has(phase) && !(phase === 'READY' && timedAtRest.has(appliance.series))) return undefined;
  // The space after the time belongs to the value, as the text follows it directly.
  return translate('WASHING_CMD&CTRL.DURATION.TIME_LEFT', {
    count: minutesLeft,
    time: `${hoursAndMinutes(minutesLeft)} `,
  });
}
