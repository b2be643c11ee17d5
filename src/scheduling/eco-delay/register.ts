/*
 * Registers the eco delay screens with the app. Each entry holds loaders that import a component
 * when they're called, so this module doesn't pull the screens in.
 */
import { Screen } from '@/app/core/Screen';
import type { ScreenEntry, Subsystem } from '@/app/core/Subsystem';

/**
 * One object serves both help routes below, so a change here reaches both.
 */
const help: ScreenEntry = {
  load: async () => (await import('./EcoDelayStartTurorial')).EcoDelayStartTurorial,
  subject: { activeAppliance: 'kept' },
};

export const ecoDelay: Subsystem = {
  name: 'ecoDelay',
  subject: { activeAppliance: true },
  screens: {
    [Screen.ProgramSchedule]: {
      load: async () => (await import('./ProgramScheduleScreen')).ProgramScheduleScreen,
      subject: { params: { scheduleParams: 'object' } },
    },
    EcoDelayStartDetail: { load: async () => (await import('./EcoDelayStartDetailScreen')).EcoDelayStartDetailScreen },
    [Screen.EcoDelayConfiguration]: {
      load: async () => (await import('./EcoDelayConfigurationScreen')).EcoDelayConfigurationScreen,
    },
    [Screen.EcoDelayStartEdit]: {
      load: async () => (await import('./EcoDelayStartEditScreen')).EcoDelayStartEditScreen,
      // The header has a loader of its own and comes from a different module than the screen.
      header: async () => (await import('./ecoDelayHeaders')).ecoDelayStartEdit,
    },
    EcoDelayStartTurorial: help,
    EcoDelayHelp: help,
  },
};
