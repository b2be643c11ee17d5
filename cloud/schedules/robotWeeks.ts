import { MINUTE_MS } from '@/app/core/durations';
import { weekRhythms } from '@/screens/appliance-dashboard/dashboards/robot/schedule/model/weeks';
import type { ScheduledProgram } from '@/services/model/records/schedules';
import { localMinute } from './homeClock';
import { MINUTES_OF_DAY } from './Plan';

const DAYS_OF_WEEK = 7;
/** The first of January 1970 was a Thursday. */
const weekOf = (day: number) => Math.floor((day + 3) / DAYS_OF_WEEK);
const dayOf = (minute: number) => Math.floor(minute / MINUTES_OF_DAY);

/** Whether a robot's schedule counts in this week, and has begun but not ended. Others know neither. */
export function isInSeason(program: ScheduledProgram, minute: number) {
  const { startDate, endDate, weeks = '', id } = program;
  const day = dayOf(localMinute(program, minute));
  const date = new Date(day * MINUTES_OF_DAY * MINUTE_MS).toISOString().slice(0, 10);
  if ((startDate && date < startDate) || (endDate && date > endDate)) return false;
  const first = startDate ? Date.parse(startDate) : Number(id) || 0;
  return (weekOf(day) - weekOf(dayOf(first / MINUTE_MS))) % (weekRhythms[weeks] ?? 1) === 0;
}
