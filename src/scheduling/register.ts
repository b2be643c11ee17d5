/*
 * Describes scheduling to the app as one object: its state slices, screens and dashboard rows.
 * Modules are reached through dynamic imports inside async functions, so a screen, a header or the
 * logic is loaded when its function is called and not along with this object. Two screens add a
 * condition of their own, which holds only while no group is active. The dashboard rows cover air
 * conditioners and groups besides the scheduled types.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { getActiveApplianceGroup } from '@/appliances/groups/state/activeGroup';
import { dashboardModules } from '@/appliances/modules/modulePoints';
import { SCHEDULED_TYPES } from './model/scheduledTypes';

export const scheduling: Subsystem = {
  name: 'scheduling',
  subject: { activeAppliance: true },
  logic: { slices: ['schedule', 'airConditioner'], load: async () => (await import('./logic')).logic },
  screens: {
    [Screen.ProgramsScheduled]: {
      load: async () => (await import('./lists/ProgramsScheduledScreen')).ProgramsScheduledScreen,
      subject: { activeAppliance: (state) => !getActiveApplianceGroup(state) },
    },
    [Screen.AddProgramSchedule]: {
      load: async () => (await import('./forms/AddProgramScheduleScreen')).AddProgramScheduleScreen,
      header: async () => (await import('./scheduleHeaders')).addProgramSchedule,
    },
    AcGroupSchedule: {
      load: async () => (await import('./forms/AcGroupScheduleScreen')).AcGroupScheduleScreen,
      subject: { activeAppliance: (state) => !getActiveApplianceGroup(state) },
      header: async () => (await import('./scheduleHeaders')).scheduleDetails,
    },
    [Screen.ScheduleProgram]: {
      load: async () => (await import('./forms/ScheduleProgramScreen')).ScheduleProgramScreen,
    },
  },
  brings: [
    dashboardModules.with({
      for: [...SCHEDULED_TYPES, 'AC', 'GROUP'],
      load: async () => (await import('./dashboardRows')).dashboardRows,
    }),
  ],
};
