import { delayUntil } from '@/scheduling/forms/model/delayedCooking';

export interface Schedule {
  startEnd: 'start_at' | 'end_at';
  /** "HH:mm". */
  time: string;
}

/** Both return minutes, or "0" for a time that can't be met. */
export const calculateTimeDifference = ({ time }: Schedule, now: number) => String(delayUntil(time, 0, now));
export const calculateTimeDifferenceEnd = ({ time }: Schedule, duration: number, now: number) =>
  String(delayUntil(time, duration, now));

export function delayOf(schedule: Schedule | undefined, duration: number, now: number) {
  if (!schedule) return '0';
  return schedule.startEnd === 'end_at'
    ? calculateTimeDifferenceEnd(schedule, duration, now)
    : calculateTimeDifference(schedule, now);
}
