import { isoDay } from '@/app/core/dates';
import { atTime, getIsoDate } from '@/scheduling/model/firings';
import { isOnce } from '@/scheduling/model/frequency';
import type { SchedulingInfo } from '@/scheduling/model/schedulingInfo';

type Season = Pick<SchedulingInfo, 'frequency' | 'days' | 'startTime' | 'startDate' | 'endDate'>;

/** The text key of why the schedule isn't valid: it would end before the first cleaning. */
export function seasonProblem({ frequency, days, startTime, startDate, endDate }: Season, now = new Date()) {
  if (isOnce(frequency) || !endDate) return undefined;
  // One minute before the first day, so that a cleaning at midnight on that day is included.
  const eve = startDate ? atTime(startDate, '00:00').getTime() - 60_000 : 0;
  const first = getIsoDate(startTime, frequency, days, new Date(Math.max(now.getTime(), eve)));
  return isoDay(first) > endDate ? 'RVC.SCHEDULE.OVER' : undefined;
}
