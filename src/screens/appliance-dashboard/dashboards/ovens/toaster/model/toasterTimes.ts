import { translate } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import { TOPhases } from '@/appliances/model/phases/cookingPhases';
import type { Phase } from '@/appliances/model/phases/Phase';

type Time = string | number | undefined;

/** Converts a time to local time, stored as if it were UTC. All of a toaster's times are compared in this form. */
export function onWallClock(time: Time) {
  const date = new Date(time ?? Number.NaN);
  return date.getTime() - date.getTimezoneOffset() * 60_000;
}

/**
 * The progress in per cent. `now` is already converted by `onWallClock`; it has to change for the progress to be
 * updated.
 */
export function useToasterProgressiveBar(
  toaster: Pick<Appliance, 'lastShadow'> | undefined,
  startTime: Time,
  now: number,
  phase: Phase | undefined,
) {
  if (phase !== TOPhases.PROCESSING) return 0;
  const start = onWallClock(startTime);
  const end = onWallClock(toaster?.lastShadow?.parameters?.cookingEndTime?.parNewVal);
  const percent = Math.round((100 * (now - start)) / (end - start));
  return Number.isNaN(percent) ? 1 : Math.min(100, Math.abs(percent));
}

export const secondsUntil = (endTime: Time, now: number) => Math.floor((onWallClock(endTime) - now) / 1000) || 0;

/** "1 min 30 sec left". Hours are dropped. */
export function useToasterTimer(endTime: Time, now: number, phase: Phase | undefined) {
  const left = phase === TOPhases.PROCESSING ? secondsUntil(endTime, now) : 0;
  if (left <= 0) return '';
  const minutes = Math.floor((left % 3600) / 60);
  const seconds = [left % 60, translate('GENERAL.SECONDS'), translate('IH.COMMON.LEFT')];
  return [...(minutes > 0 ? [minutes, translate('GENERAL.Minutes')] : []), ...seconds].join(' ');
}
