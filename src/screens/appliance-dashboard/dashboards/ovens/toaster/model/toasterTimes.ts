/*
 * Works out the progress and the remaining time of a running toast from its end time. Both
 * functions are free of state and of a clock, so the caller supplies `now` and decides how often
 * they are updated. Outside the processing phase they give 0 and an empty text.
 */
import { translate } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import { TOPhases } from '@/appliances/model/phases/cookingPhases';
import type { Phase } from '@/appliances/model/phases/Phase';
import { percentDone, secondsUntil } from '../../model/runTimes';

/** The progress in per cent. `now` has to change for it to be updated. */
export function useToasterProgressiveBar(
  toaster: Pick<Appliance, 'lastShadow'> | undefined,
  startTime: string | number | undefined,
  now: number,
  phase: Phase | undefined,
) {
  if (phase !== TOPhases.PROCESSING) return 0;
  // If no percentage can be worked out, the bar stands at 1.
  return percentDone(startTime, toaster?.lastShadow?.parameters?.cookingEndTime?.parNewVal, now) ?? 1;
}

/** "1 min 30 sec left". Hours are dropped. */
export function useToasterTimer(endTime: string | undefined, now: number, phase: Phase | undefined) {
  // With 90 seconds left this gives 1 minute and 30 seconds; with 45 the minutes are left out.
  // With 3690 it's again 1 and 30, so a caller has to show longer times in another way.
  const left = phase === TOPhases.PROCESSING ? secondsUntil(endTime, now) : 0;
  if (left === 0) return '';
  const minutes = Math.floor((left % 3600) / 60);
  const seconds = [left % 60, translate('GENERAL.SECONDS'), translate('IH.COMMON.LEFT')];
  return [...(minutes > 0 ? [minutes, translate('GENERAL.Minutes')] : []), ...seconds].join(' ');
}
