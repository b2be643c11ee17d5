import type { GlobalSchedule, HeatPumpSchedule, WeeklySchedule } from '@/services/model/records/heatPump';

/** Whether the schedule is for rooms. */
export const isZoneSchedule = (schedule: HeatPumpSchedule): schedule is WeeklySchedule =>
  'days' in schedule && !!schedule.zones;

/** Whether the schedule is for hot water. */
export const isTankSchedule = (schedule: HeatPumpSchedule): schedule is WeeklySchedule =>
  'days' in schedule && !!schedule.isWaterTank;

/** Whether the schedule sets a mode for the whole heat pump. */
export const isGlobalSchedule = (schedule: HeatPumpSchedule): schedule is GlobalSchedule =>
  'period' in schedule && !('zones' in schedule);
