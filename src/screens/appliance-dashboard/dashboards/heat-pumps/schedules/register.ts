/*
 * Declares the two schedule screens, which need an active appliance; the code of each is imported
 * only when its `load` is called.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';

export const heatPumpSchedules: Subsystem = {
  name: 'heatPumpSchedules',
  subject: { activeAppliance: true },
  screens: {
    [Screen.AddThermostatSchedule]: { load: async () => (await import('./ScheduleEditorScreen')).ScheduleEditorScreen },
    HeatPumpSchedules: { load: async () => (await import('./HeatPumpSchedulesScreen')).HeatPumpSchedulesScreen },
  },
};
