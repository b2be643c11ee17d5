import { NO_VALUE, withUnit } from '@/app/core/units';
import type { CustomDiffuser, PurifierSchedule } from '@/services/model/records/purifier';
import { isRecord } from '@/services/model/shape';

/** The rows for a custom session. The last one opens its schedule. */
export const customParams = [
  { field: 'duration', title: 'AP.CUSTOM_MODE.DURATION', description: 'AP.CUSTOM_MODE.DURATION_DESCRIPTION' },
  { field: 'pumpOn', title: 'AP.CUSTOM_MODE.PUMP_ON', description: 'AP.CUSTOM_MODE.PUMP_ON_DESCRIPTION' },
  { field: 'pumpOff', title: 'AP.CUSTOM_MODE.PUMP_OFF', description: 'AP.CUSTOM_MODE.PUMP_OFF_DESCRIPTION' },
  { field: undefined, title: 'GLOBALS.GENERAL.SCHEDULE', description: 'AP.CUSTOM_MODE.SCHEDULE_DESCRIPTION' },
] as const;

export type CustomField = keyof CustomDiffuser;

export const convertSecondsTohhmmss = (seconds: number) =>
  [Math.floor(seconds / 3600) % 100, Math.floor(seconds / 60) % 60, seconds % 60]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');

/** Converts "HH:mm" or "HH:mm:ss" to seconds. An empty text gives 0. */
export function secondsOf(time: string): number {
  const [hours = 0, minutes = 0, seconds = 0] = time.split(':').map(Number);
  return hours * 3600 + minutes * 60 + seconds || 0;
}

/** Formats seconds as "HH:mm:ss", or a duration as "HH:mm". */
export const customTimeOf = (field: CustomField, seconds: number) =>
  seconds > 0 ? convertSecondsTohhmmss(seconds).slice(0, field === 'duration' ? 5 : undefined) : '';

const units = ['h', 'min', 's'];

/** Formats "00:01:30" as "1 min 30 s". */
export const customTimeText = (time: string) =>
  units
    .flatMap((unit, place) => {
      const count = Number(time.split(':')[place]);
      return count > 0 ? [withUnit(count, unit)] : [];
    })
    .join(' ') || NO_VALUE;

export const isComplete = (custom: CustomDiffuser) => Object.values(custom).every((time) => secondsOf(time) > 0);

/**
 * The stored session, which may also be inside its schedule, as it was sent. What the service doesn't tell of it is as
 * the purifier reports it.
 */
export function customOf(stored: PurifierSchedule | undefined, reported: CustomDiffuser): CustomDiffuser {
  const session: unknown = stored?.custom ?? stored?.aromaDiffuser?.custom;
  const timeAt = (field: CustomField) => {
    const time = isRecord(session) ? session[field] : undefined;
    return typeof time === 'string' ? time : reported[field];
  };
  return { duration: timeAt('duration'), pumpOn: timeAt('pumpOn'), pumpOff: timeAt('pumpOff') };
}

type CustomParameters = Record<'aromaDuration' | 'aromaPumpOn' | 'aromaPumpOff', string | undefined>;

export const parametersOfCustom = ({ duration, pumpOn, pumpOff }: CustomDiffuser) => ({
  aromaDuration: String(secondsOf(duration) / 60),
  aromaPumpOn: String(secondsOf(pumpOn)),
  aromaPumpOff: String(secondsOf(pumpOff)),
});

export const customOfParameters = (reported: CustomParameters): CustomDiffuser => ({
  duration: customTimeOf('duration', Number(reported.aromaDuration) * 60),
  pumpOn: customTimeOf('pumpOn', Number(reported.aromaPumpOn)),
  pumpOff: customTimeOf('pumpOff', Number(reported.aromaPumpOff)),
});
