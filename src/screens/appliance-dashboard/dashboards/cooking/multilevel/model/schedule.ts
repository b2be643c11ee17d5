import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { delayProblem, delayUntil } from '@/scheduling/forms/model/delayedCooking';

export interface Schedule {
  startEnd: 'start_at' | 'end_at';
  /** "HH:mm". */
  time: string;
}

const minutesBefore = ({ startEnd }: Schedule, duration: number) => (startEnd === 'end_at' ? duration : 0);

/** The minutes until the start, as text; "0" without a schedule, or for a time that the program can't meet. */
export const delayOf = (
  schedule: Schedule | undefined,
  duration: number,
  now: number,
  delayTime?: ParameterDefinition,
) => String(schedule ? delayUntil(schedule.time, minutesBefore(schedule, duration), now, delayTime) : 0);

/** Why the program can't meet the schedule. */
export const scheduleProblem = (schedule: Schedule, duration: number, now: number, delayTime?: ParameterDefinition) =>
  delayOf(schedule, duration, now, delayTime) === '0'
    ? delayProblem(schedule.time, minutesBefore(schedule, duration), now, delayTime)
    : undefined;
