/*
 * Describes the night pause to the app: it names the two actions that concern its logic, and keeps
 * the logic, the settings screen and its header behind dynamic imports, so registering does not
 * itself load them.
 */
import type { Subsystem } from '@/app/core/Subsystem';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

export const goodnight: Subsystem = {
  name: 'goodnight',
  subject: { activeAppliance: true },
  logic: {
    slices: [],
    on: [sessionSlice.actions.homeShown, appliancesSlice.actions.commandAccepted],
    load: async () => (await import('./logic')).logic,
  },
  screens: {
    GoodnightSettings: {
      load: async () => (await import('./GoodnightSettingsScreen')).GoodnightSettingsScreen,
      header: async () => (await import('../laundryHeaders')).goodnightOption,
    },
  },
};
