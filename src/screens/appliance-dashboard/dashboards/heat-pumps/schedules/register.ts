import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';

const subject = { activeAppliance: true } as const;

export const heatPumpSchedules: Subsystem = {
  name: 'heatPumpSchedules',
  screens: {
    [Screen.AddThermostatSchedule]: {
      load: async () => (await import('./ScheduleEditorScreen')).ScheduleEditorScreen,
      subject,
    },
    HeatPumpSchedules: {
      load: async () => (await import('./HeatPumpSchedulesScreen')).HeatPumpSchedulesScreen,
      subject,
    },
  },
};
