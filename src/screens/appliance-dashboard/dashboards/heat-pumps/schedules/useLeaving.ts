/*
 * Sends one request for each schedule, the next one from the callback of the one before; the chain
 * ends when the list is empty.
 */
import { useScheduleChange } from '@/scheduling/useScheduleChange';
import type { WeeklySchedule } from '@/services/model/records/heatPump';
import { leave } from '../thermostats/state/suspension';

/** Lets rooms leave schedules, one after the other. */
export function useLeaving() {
  const change = useScheduleChange();
  function leaveAll(rooms: readonly string[], [schedule, ...later]: readonly WeeklySchedule[]) {
    if (schedule) change.submit(leave(schedule, ...rooms), undefined, () => leaveAll(rooms, later));
  }
  return { ...change, leaveAll };
}
