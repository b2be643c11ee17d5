/*
 * Picks the earliest start that is left today, or undefined if there's none. Times are sorted and
 * compared as text, which relies on two-digit hours.
 */
import { timeOfMinutes, timeOfDay, weekdayOf } from '@/app/core/dates';
import { isSwitchedOn } from '@/scheduling/model/Timed';
import type { ScheduledProgram } from '@/services/model/records/schedules';

/** "HH:mm" of the next schedule that a water heater has today. */
export function nextStartToday(schedules: readonly ScheduledProgram[], now: number): string | undefined {
  const today = weekdayOf(now);
  // A start in the current minute still counts.
  return schedules
    .filter((schedule) => isSwitchedOn(schedule) && schedule.days?.map(Number).includes(today))
    .map(({ hours, minutes }) => timeOfMinutes(Number(hours) * 60 + Number(minutes)))
    .sort()
    .find((start) => start >= timeOfDay(now));
}
