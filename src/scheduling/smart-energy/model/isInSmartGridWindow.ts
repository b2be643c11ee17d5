import { minutesOfTime, weekdayOf } from '@/app/core/dates';
import { atTime } from '@/scheduling/model/firings';
import type { SmartGridOptions } from '@/services/configuration/model/Configuration';

/**
 * Whether the energy provider may start the appliance now. A time window over midnight belongs to the day on which it
 * starts.
 */
export function isInSmartGridWindow(
  { days, startAfter, startBefore }: Pick<SmartGridOptions, 'days' | 'startAfter' | 'startBefore'>,
  now = new Date(),
) {
  if (!days || !startAfter || !startBefore) return false;
  const nights = minutesOfTime(startBefore) < minutesOfTime(startAfter) ? 1 : 0;
  return [0, -1].some((daysLater) => {
    const opening = atTime(now, startAfter, daysLater);
    const isListed = days.length === 0 || days.includes(weekdayOf(opening));
    return isListed && opening <= now && now <= atTime(now, startBefore, daysLater + nights);
  });
}
