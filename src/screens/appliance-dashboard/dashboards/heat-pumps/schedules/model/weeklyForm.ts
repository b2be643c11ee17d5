import { timeZone } from '@/app/core/timeZone';
import type { WeeklySchedule, Zones } from '@/services/model/records/heatPump';
import { scheduledRooms, zonesWith } from './scheduledRooms';
import { aligned, daysOfWeek, emptyWeek, getWeekType, weekOfDays, type Week, type WeekType } from './weekPlan';

/** The state of the editor for a weekly schedule. */
export interface WeeklyForm {
  name: string;
  /** The rooms' ids; empty for hot water. */
  rooms: readonly string[];
  weekType: WeekType;
  week: Week;
  /** The time zone's name; undefined for the phone's. */
  timezone?: string;
}

export const emptyForm: WeeklyForm = { name: '', rooms: [], weekType: 0, week: emptyWeek };

export function formOfSchedule(schedule: WeeklySchedule): WeeklyForm {
  const { name, days, timezone } = schedule;
  const week = weekOfDays(days);
  return { name, rooms: scheduledRooms(schedule), weekType: getWeekType(week), week, timezone };
}

/**
 * The request body, which corresponds to what the editor shows. Whether a stored schedule is enabled doesn't change.
 */
export const getPayload = (
  { name, rooms, weekType, week, timezone = timeZone() }: WeeklyForm,
  { zones, stored }: { zones?: Zones; stored?: WeeklySchedule },
): WeeklySchedule => ({
  ...(stored?.SK && { SK: stored.SK }),
  name: name.trim(),
  days: daysOfWeek(aligned(week, weekType)),
  active: stored?.active ?? !!zones,
  ...(zones && { zones: [zonesWith(zones, rooms)] }),
  timezone,
  isWaterTank: !zones,
});

/** The text key of what is still missing in a schedule. */
export function weeklyProblem({ name, rooms, weekType, week }: WeeklyForm, isWaterTank: boolean): string | undefined {
  if (!name.trim()) return 'ATW.SCHEDULE.NAME_MISSING';
  if (!isWaterTank && rooms.length === 0) return 'ATW.SCHEDULE.ROOM_MISSING';
  return aligned(week, weekType).some((slots) => slots.length > 0) ? undefined : 'ATW.SCHEDULE.SLOT_MISSING';
}
