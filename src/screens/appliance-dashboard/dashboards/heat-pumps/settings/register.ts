import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';

const subject = { activeAppliance: true } as const;

export const heatPumpSettings: Subsystem = {
  name: 'heatPumpSettings',
  screens: {
    [Screen.ZonePrograms]: { load: async () => (await import('./ZoneProgramsScreen')).ZoneProgramsScreen, subject },
    ZoneProgramSettings: {
      load: async () => (await import('./ZoneProgramsScreen')).ZoneProgramSettingsScreen,
      subject: { ...subject, params: { selectedZone: 'string' } },
    },
    [Screen.QuietMode]: { load: async () => (await import('./QuietModeScreen')).QuietModeScreen, subject },
  },
};
