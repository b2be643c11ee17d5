import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';

const help = { load: async () => (await import('./EcoDelayStartTurorial')).EcoDelayStartTurorial };

export const ecoDelay: Subsystem = {
  name: 'ecoDelay',
  screens: {
    [Screen.ProgramSchedule]: {
      load: async () => (await import('./ProgramScheduleScreen')).ProgramScheduleScreen,
      subject: { activeAppliance: true, params: { scheduleParams: 'object' } },
    },
    EcoDelayStartDetail: {
      load: async () => (await import('./EcoDelayStartDetailScreen')).EcoDelayStartDetailScreen,
      subject: { activeAppliance: true },
    },
    [Screen.EcoDelayConfiguration]: {
      load: async () => (await import('./EcoDelayConfigurationScreen')).EcoDelayConfigurationScreen,
      subject: { activeAppliance: true },
    },
    [Screen.EcoDelayStartEdit]: {
      load: async () => (await import('./EcoDelayStartEditScreen')).EcoDelayStartEditScreen,
      subject: { activeAppliance: true },
      header: async () => (await import('./ecoDelayHeaders')).ecoDelayStartEdit,
    },
    EcoDelayStartTurorial: help,
    EcoDelayHelp: help,
  },
};
