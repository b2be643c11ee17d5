import { translate } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import { TOPhases } from '@/appliances/model/phases/cookingPhases';
import type { Phase } from '@/appliances/model/phases/Phase';

type Time = string | number | undefined;

/** What the clock on the wall shows at that time, read as UTC. A toaster's times are compared in this frame. */
export function onWallClock(time: Time) {
  const date = new Date(time ?? Number.NaN);
  return date.getTime() - date.getTimezoneOffset() * 60_000;
}

/** How much of the cooking is done, in percent. `now` is on the wall clock already, and is what makes it tick. */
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

/** "1 min 30 sec left". Hours aren't told. */
export function useToasterTimer(endTime: Time, now: number, phase: Phase | undefined) {
  const left = phase === TOPhases.PROCESSING ? secondsUntil(endTime, now) : 0;
  if (left <= 0) return '';
  const minutes = Math.floor((left % 3600) / 60);
  const seconds = [left % 60, translate('GENERAL.SECONDS'), translate('IH.COMMON.LEFT')];
  return [...(minutes > 0 ? [minutes, translate('GENERAL.Minutes')] : []), ...seconds].join(' ');
}
