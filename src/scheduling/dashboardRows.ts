/*
 * Ties three dashboard modules to the functions that store schedules, with the appliance types
 * that each one is for.
 */
import type { DashboardRows } from '@/appliances/modules/modulePoints';
import type { AirConditionerSchedules, GroupSchedules, ScheduledProgram } from '@/services/model/records/schedules';
import { SCHEDULED_TYPES } from './model/scheduledTypes';
import { storeAcSchedules, storeGroupSchedules, storePrograms } from './state/storeSchedules';

/**
 * `satisfies` checks the rows against the shared type and still keeps their exact keys and
 * literals.
 */
export const dashboardRows = {
  airConditionerGroupScheduleModule: {
    module: 'airConditionerGroupSchedule',
    only: ['GROUP'],
    // A group's row carries the group's id as `macAddress`. The last argument takes the place of
    // the epics' `isOpen`.
    store: (schedules: GroupSchedules, { macAddress }) => storeGroupSchedules(schedules, macAddress, true),
  },
  airConditionerScheduleModule: {
    module: 'airConditionerSchedule',
    only: ['AC'],
    store: (schedules: AirConditionerSchedules, { macAddress }) => storeAcSchedules(schedules, macAddress, true),
  },
  scheduleModule: {
    module: 'schedule',
    only: SCHEDULED_TYPES,
    store: (byPlace: Record<string, ScheduledProgram>, { macAddress }) => storePrograms(byPlace, macAddress, true),
  },
} satisfies DashboardRows;
