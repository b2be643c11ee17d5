import type { GlobalSchedule, HeatPumpSchedule, WeeklySchedule } from '@/services/model/records/heatPump';

/** For rooms. */
export const isZoneSchedule = (schedule: HeatPumpSchedule): schedule is WeeklySchedule =>
  'days' in schedule && !!schedule.zones;

/** For the hot water. */
export const isTankSchedule = (schedule: HeatPumpSchedule): schedule is WeeklySchedule =>
  'days' in schedule && !!schedule.isWaterTank;

/** A mode of the whole heat pump. */
export const isGlobalSchedule = (schedule: HeatPumpSchedule): schedule is GlobalSchedule =>
  'period' in schedule && !('zones' in schedule);

/** The list after a change. The hot water follows one schedule at most. */
export const withChanged = (schedules: readonly HeatPumpSchedule[], changed: HeatPumpSchedule): HeatPumpSchedule[] =>
  schedules.map((schedule) => {
    if (schedule.SK === changed.SK) return changed;
    const givesWay = changed.active && isTankSchedule(changed) && isTankSchedule(schedule);
    return givesWay ? { ...schedule, active: false } : schedule;
  });
