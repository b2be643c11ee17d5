import type { WeeklySchedule, Zones } from '@/services/model/records/heatPump';
import { scheduledRooms, zonesWith } from './scheduledRooms';
import { aligned, daysOfWeek, emptyWeek, getWeekType, weekOfDays, type Week, type WeekType } from './weekPlan';

/** What the editor of a weekly schedule holds. */
export interface WeeklyForm {
  name: string;
  /** Their ids; none for hot water. */
  rooms: readonly string[];
  weekType: WeekType;
  week: Week;
}

export const emptyForm: WeeklyForm = { name: '', rooms: [], weekType: 0, week: emptyWeek };

export function formOfSchedule(schedule: WeeklySchedule): WeeklyForm {
  const week = weekOfDays(schedule.days);
  return { name: schedule.name, rooms: scheduledRooms(schedule), weekType: getWeekType(week), week };
}

/** What is sent is what the editor shows. A stored schedule that rests goes on resting, and one that runs, running. */
export const getPayload = (
  { name, rooms, weekType, week }: WeeklyForm,
  { zones, stored }: { zones?: Zones; stored?: WeeklySchedule },
): WeeklySchedule => ({
  ...(stored?.SK && { SK: stored.SK }),
  name: name.trim(),
  days: daysOfWeek(aligned(week, weekType)),
  active: stored?.active ?? !!zones,
  ...(zones && { zones: [zonesWith(zones, rooms)] }),
  timezone: Intl.DateTimeFormat().resolvedOptions().timeZone,
  isWaterTank: !zones,
});

/** The key of what a schedule still lacks. */
export function weeklyProblem({ name, rooms, weekType, week }: WeeklyForm, isWaterTank: boolean): string | undefined {
  if (!name.trim()) return 'ATW.SCHEDULE.NAME_MISSING';
  if (!isWaterTank && rooms.length === 0) return 'ATW.SCHEDULE.ROOM_MISSING';
  return aligned(week, weekType).some((slots) => slots.length > 0) ? undefined : 'ATW.SCHEDULE.SLOT_MISSING';
}
