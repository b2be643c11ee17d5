import { minutesOfTime, MINUTES_OF_DAY, timeOfDay, timeOfMinutes } from '@/app/core/dates';
import { hoursAndMinutes, MINUTE_MS } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import type { CommandDefinition, ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import { offerOf } from '@/appliances/model/offers';
import { takenValue } from '@/appliances/model/takenValue';
import { getCookDuration, minutesOfPrTime } from '@/screens/appliance-dashboard/dashboards/ovens/model/cookDurations';
import { DEFAULT_UCREATE_RECIPE_ID } from '@/screens/appliance-dashboard/dashboards/ovens/model/vocabulary';
import { nextTimeOfDay } from '../../model/firings';

export const MINUTE_STEP = 30;

type Values = Readonly<Record<string, string | undefined>>;

export interface CookingToSchedule {
  /** The person's own recipes already contain the payload to send. */
  lastProgram?: { command?: { programName?: string; parameters?: Values; sendCommandPayload?: CommandPayload } };
  finalPayload?: { sendCommandPayload?: CommandPayload };
  originScreen?: string;
  prTitle?: string;
  wowFeature?: string;
  isRecipe?: boolean;
  hasProbe?: boolean;
  disableProbe?: boolean;
}

/** The duration to show. A known program has one only if it's of a kind with a fixed duration. */
export function shownDuration(applianceType: string, program: CommandDefinition | undefined, parameters?: Values) {
  if (!program) return minutesOfPrTime(applianceType, parameters);
  const { typology, fixedValue } = program.ancillaryParameters?.programType ?? {};
  if (!program.remainingTimes || typology !== 'fixed' || !fixedValue) return null;
  const ancillaries = mapCommandParameters(program.ancillaryParameters);
  return getCookDuration(applianceType, parameters ?? {}, ancillaries, program.remainingTimes);
}

/** The first time on the wheels that is more than `minutes` from now. */
export const firstTimeAfter = (minutes: number, now: number) =>
  timeOfMinutes((Math.floor((minutesOfTime(timeOfDay(now)) + minutes) / MINUTE_STEP) + 1) * MINUTE_STEP);

/** The minutes that a program can wait, by the definition of its `delayTime`. */
const longestDelay = (delayTime: ParameterDefinition | undefined) =>
  Math.min(numberOf(delayTime?.maximumValue) ?? offerOf(delayTime).at(-1) ?? MINUTES_OF_DAY, MINUTES_OF_DAY);

/**
 * The delay for a start that is `minutesBefore` ahead of `time`, as the program takes it; 0 if that isn't possible
 * within a day, or longer than the program can wait.
 */
export function delayUntil(time: string, minutesBefore: number, now: number, delayTime?: ParameterDefinition): number {
  const thisMinute = new Date(Math.floor(now / MINUTE_MS) * MINUTE_MS);
  const delay = (nextTimeOfDay(time, thisMinute).getTime() - thisMinute.getTime()) / MINUTE_MS - minutesBefore;
  if (delay <= 0 || delay > longestDelay(delayTime)) return 0;
  return delayTime ? (numberOf(takenValue('delayTime', delayTime, delay)) ?? 0) : delay;
}

/** Why there's no delay for this time. */
export const delayProblem = (...[time, minutesBefore, now, delayTime]: Parameters<typeof delayUntil>) =>
  delayUntil(time, minutesBefore, now) === 0
    ? translate('SCHEDULES.TOO_SOON')
    : translate('SCHEDULES.TOO_LATE', { time: hoursAndMinutes(longestDelay(delayTime)) });

const WITHOUT_PROBE = { preheatStatus: '1', tempSelEmployedProbe1: '0', zoneEmployedProbe1: '0' };

function recipeValues({ tempSel = '' }: Values, disableProbe: boolean | undefined, program?: CommandDefinition) {
  const hasTemperature = !Number.isNaN(Number.parseInt(tempSel, 10));
  return {
    ...(disableProbe && WITHOUT_PROBE),
    recipeId: 'NULL',
    tempSel: hasTemperature ? tempSel : program?.parameters?.tempSel?.defaultValue?.toString(),
  };
}

export const isOwnRecipe = ({ lastProgram }: CookingToSchedule) => !!lastProgram?.command?.sendCommandPayload;

/** The command with this delay in minutes. */
export function delayedCommand(
  base: CommandPayload,
  delay: number,
  cooking: CookingToSchedule,
  program?: CommandDefinition,
): CommandPayload {
  const delayTime = String(delay);
  const lastActivity = { activityStarted: delayTime };
  const withValues = (values?: Values) => ({ ...base, parameters: { ...base.parameters, ...values, delayTime } });
  if (isOwnRecipe(cooking)) return { ...withValues({ recipeId: DEFAULT_UCREATE_RECIPE_ID }), lastActivity };
  if (cooking.isRecipe)
    return { ...withValues(recipeValues(base.parameters, cooking.disableProbe, program)), lastActivity };
  return { lastActivity, ...withValues() };
}
