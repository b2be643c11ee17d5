/*
 * Registers the four screens of heat-pump water heaters as a subsystem whose subject is the active
 * appliance. Their names have to match those declared in the route table.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';

/** The settings of a heat-pump water heater. */
export const heatPumpWaterHeaters: Subsystem = {
  name: 'heatPumpWaterHeaters',
  subject: { activeAppliance: true },
  screens: {
    ModeSettings: { load: async () => (await import('./ModeSettingsScreen')).ModeSettingsScreen },
    VacModePeriod: { load: async () => (await import('./holiday/VacModePeriodScreen')).VacModePeriodScreen },
    HpwhOptionSettings: {
      // The import runs when load is called, not at registration.
      load: async () => (await import('./options/HpwhOptionSettingsScreen')).HpwhOptionSettingsScreen,
    },
    [Screen.Sterilize]: { load: async () => (await import('./options/SterilizeScreen')).SterilizeScreen },
  },
};
