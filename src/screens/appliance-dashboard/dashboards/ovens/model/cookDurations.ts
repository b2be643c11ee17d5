import { twoDigits } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { isMW } from '@/appliances/model/ApplianceType';

type Values = Readonly<Record<string, string | undefined>>;

const positive = (minutes: number | undefined) => (minutes !== undefined && minutes > 0 ? minutes : null);

/** A microwave counts seconds. */
export const minutesOfPrTime = (applianceType: string, { prTime }: Values = {}) =>
  positive(Math.floor((numberOf(prTime) ?? 0) / (isMW(applianceType) ? 60 : 1)));

/** The minutes of the chosen time, else of the program's table of running times. */
export function getCookDuration(applianceType: string, options: Values, ancillaries: Values, remainingTimes: unknown) {
  const { remainingTime } = (remainingTimes ?? {}) as { remainingTime?: ParameterDefinition };
  return (
    minutesOfPrTime(applianceType, { ...ancillaries, ...options }) ?? positive(numberOf(remainingTime?.fixedValue))
  );
}

type Minutes = number | null | undefined;

const isDuration = (minutes: Minutes): minutes is number => Number.isFinite(minutes);

/** "01h:30m", "05m". Whole days aren't told. */
export function formattedDuration(minutes: Minutes): string {
  if (!isDuration(minutes)) return translate('GLOBALS.GENERAL.NOT_DEFINED');
  const hours = Math.floor(minutes / 60) % 24;
  return `${hours > 0 ? `${twoDigits(hours)}h:` : ''}${twoDigits(Math.floor(minutes % 60))}m`;
}

/** "9m", "1m 30s", "40s". */
export function convertSecondsToMinutesAndSeconds(seconds: number): string {
  const whole = Math.max(0, Math.round(seconds));
  const [minutes, rest] = [Math.floor(whole / 60), whole % 60];
  return [minutes > 0 && `${minutes}m`, (rest > 0 || minutes === 0) && `${rest}s`].filter(Boolean).join(' ');
}

/** The same for minutes, which on a microwave needn't be whole. */
export const formattedDurationForMW = (minutes: Minutes) =>
  isDuration(minutes) ? convertSecondsToMinutesAndSeconds(minutes * 60) : translate('GLOBALS.GENERAL.NOT_DEFINED');

export const addMinutesToString = (minutes: number | string, offset: number) =>
  `${Number.parseInt(String(minutes), 10) + offset}m`;
