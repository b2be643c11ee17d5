/*
 * Finds a heater's next start from its stored schedules and the present minute, so the result also
 * moves on when only time has passed.
 */
import { useAppSelector } from '@/app/core/hooks';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { scheduleSlice } from '@/scheduling/state/scheduleSlice';
import { extractWHNextSchedule } from './model/nextSchedule';

/** A water heater's next scheduled start. */
export function useNextSchedule(macAddress: string) {
  const minute = usePresentMinute();
  // The empty list is filled in below, outside the selector, where a new array on each run would
  // look like a change.
  const schedules = useAppSelector((state) => scheduleSlice.selectors.getScheduledAllPrograms(state)[macAddress]);
  return extractWHNextSchedule(schedules ?? [], minute);
}
