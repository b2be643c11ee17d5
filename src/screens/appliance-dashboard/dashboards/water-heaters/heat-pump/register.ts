import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';

const subject = { activeAppliance: true } as const;

/** The settings of a heat-pump water heater. */
export const heatPumpWaterHeaters: Subsystem = {
  name: 'heatPumpWaterHeaters',
  screens: {
    ModeSettings: { load: async () => (await import('./ModeSettingsScreen')).ModeSettingsScreen, subject },
    VacModePeriod: { load: async () => (await import('./holiday/VacModePeriodScreen')).VacModePeriodScreen, subject },
    HpwhOptionSettings: {
      load: async () => (await import('./options/HpwhOptionSettingsScreen')).HpwhOptionSettingsScreen,
      subject,
    },
    [Screen.Sterilize]: { load: async () => (await import('./options/SterilizeScreen')).SterilizeScreen, subject },
  },
};
