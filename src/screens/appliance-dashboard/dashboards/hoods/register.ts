/*
 * Declares what hoods add to the app: state with its logic, the pairing screen, and parts for the
 * dashboard, settings, maintenance and home cards. The logic, screen and parts are dynamic
 * imports, so registering hoods doesn't load them by itself.
 */
import type { Subsystem } from '@/app/core/Subsystem';
import { cardLines } from '@/screens/home/cards/model/cardLines';
import { maintenanceSections } from '@/screens/support/maintenance/model/maintenanceSections';
import { dashboardBodies } from '../../model/dashboardBodies';
import { settingsFor } from '../../settings/model/settingsOfFamilies';

/**
 * The slice's name must stay equal to `HOOD_STATE_KEY` in hoodSlice.
 */
export const hoods: Subsystem = {
  name: 'hoods',
  subject: { activeAppliance: true },
  logic: { slices: ['hood'], load: async () => (await import('./logic')).logic },
  screens: {
    TolviSyncScreen: { load: async () => (await import('./sync/TolviSyncScreen')).TolviSyncScreen },
  },
  brings: [
    dashboardBodies.with({ for: ['HO'], load: async () => (await import('./dashboard/HoodDashboard')).HoodDashboard }),
    ...settingsFor(['HO'], async () => (await import('./hoodSettings')).settings),
    maintenanceSections.with({ for: ['HO'], load: async () => (await import('./upkeep')).upkeep }),
    cardLines.with({ for: ['HO'], load: async () => (await import('./ActivityInfoHO')).ActivityInfoHO }),
  ],
};
