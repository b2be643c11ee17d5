import type { DashboardRows } from '@/appliances/modules/modulePoints';
import type { AirConditionerSchedules, GroupSchedules, ScheduledProgram } from '@/services/model/records/schedules';
import { SCHEDULED_TYPES } from './model/scheduledTypes';
import { airConditionerSlice } from './state/airConditionerSlice';
import { scheduleSlice } from './state/scheduleSlice';

const { actions: airConditioner } = airConditionerSlice;
const { actions: schedule } = scheduleSlice;

export const dashboardRows = {
  airConditionerGroupScheduleModule: {
    module: 'airConditionerGroupSchedule',
    only: ['GROUP'],
    store: (schedules: GroupSchedules) => airConditioner.storeGroupProgramSchedule(schedules),
  },
  airConditionerScheduleModule: {
    module: 'airConditionerSchedule',
    only: ['AC'],
    store: (schedules: AirConditionerSchedules, { macAddress }) => [
      airConditioner.storeProgramSchedule(schedules),
      airConditioner.storeAllProgramSchedule({ scheduledPrograms: schedules.scheduledPrograms, macAddress }),
    ],
  },
  scheduleModule: {
    module: 'schedule',
    only: SCHEDULED_TYPES,
    store: (byId: Record<string, ScheduledProgram>, { macAddress }) => [
      schedule.storeScheduleProgram(byId),
      schedule.storeAllProgramSchedule({ scheduledPrograms: Object.values(byId), macAddress }),
    ],
  },
} satisfies DashboardRows;
