/*
 * Registers the three heat pump settings screens, each loaded through a dynamic import when its
 * load function is called.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';

export const heatPumpSettings: Subsystem = {
  name: 'heatPumpSettings',
  subject: { activeAppliance: true },
  screens: {
    [Screen.ZonePrograms]: { load: async () => (await import('./ZoneProgramsScreen')).ZoneProgramsScreen },
    ZoneProgramSettings: {
      // The same module as for ZonePrograms, but its other screen.
      load: async () => (await import('./ZoneProgramsScreen')).ZoneProgramSettingsScreen,
      subject: { params: { selectedZone: 'string' } },
    },
    [Screen.QuietMode]: { load: async () => (await import('./QuietModeScreen')).QuietModeScreen },
  },
};
