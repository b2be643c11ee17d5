/*
 * Reads cooking times as whole minutes and writes durations as text. Times that are missing, zero
 * or negative become null, so that `??` can move on to the next source.
 */
import { timePart } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { isMW } from '@/appliances/model/ApplianceType';

type Values = Readonly<Record<string, string | undefined>>;

const positive = (minutes: number | undefined) => (minutes !== undefined && minutes > 0 ? minutes : null);

/** Microwaves report seconds. */
export const minutesOfPrTime = (applianceType: string, { prTime }: Values = {}) =>
  positive(Math.floor((numberOf(prTime) ?? 0) / (isMW(applianceType) ? 60 : 1)));

/** The selected duration in minutes, or else the one from the program's table of durations. */
export function getCookDuration(applianceType: string, options: Values, ancillaries: Values, remainingTimes: unknown) {
  const { remainingTime } = (remainingTimes ?? {}) as { remainingTime?: ParameterDefinition };
  // The options are spread last, so their `prTime` wins over the ancillary one, even if it's there
  // but undefined.
  return (
    minutesOfPrTime(applianceType, { ...ancillaries, ...options }) ?? positive(numberOf(remainingTime?.fixedValue))
  );
}

type Minutes = number | null | undefined;

const isDuration = (minutes: Minutes): minutes is number => Number.isFinite(minutes);

/** "9m", "1m 30s", "40s". */
export function convertSecondsToMinutesAndSeconds(seconds: number): string {
  // Rounded before it's split, so 59.6 seconds become "1m" and not "60s".
  const whole = Math.max(0, Math.round(seconds));
  const [minutes, rest] = [Math.floor(whole / 60), whole % 60];
  // Parts that are zero are left out, except that zero seconds in all still give "0s": 120 gives
  // "2m".
  return [minutes > 0 && timePart(minutes, 'm'), (rest > 0 || minutes === 0) && timePart(rest, 's')]
    .filter(Boolean)
    .join(' ');
}

/** The same for minutes, which may be fractions for a microwave. */
export const formattedDurationForMW = (minutes: Minutes) =>
  isDuration(minutes) ? convertSecondsToMinutesAndSeconds(minutes * 60) : translate('GLOBALS.GENERAL.NOT_DEFINED');
