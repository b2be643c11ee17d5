/*
 * Registers the cordless vacuum with the app: two screens, plus a dashboard body, menus and a
 * maintenance section that apply to appliances of type CVC. The modules behind them are imported
 * inside load functions, so registering the subsystem doesn't load any screen, menu or section by
 * itself.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { maintenanceSections } from '@/screens/support/maintenance/model/maintenanceSections';
import { menusFor } from '../../menus/model/applianceMenus';
import { dashboardBodies } from '../../model/dashboardBodies';

export const cordlessVacuums: Subsystem = {
  name: 'cordlessVacuums',
  subject: { activeAppliance: true },
  screens: {
    [Screen.CvcDiscover]: { load: async () => (await import('./CvcDiscoverScreen')).CvcDiscoverScreen },
    [Screen.ApplianceHelpCvc]: {
      load: async () => (await import('./CvcTroubleshootingScreen')).CvcTroubleshootingScreen,
    },
  },
  brings: [
    dashboardBodies.with({ for: ['CVC'], load: async () => (await import('./CvcDashboard')).CvcDashboard }),
    ...menusFor(['CVC'], async () => (await import('./vacuumMenus')).menus),
    maintenanceSections.with({ for: ['CVC'], load: async () => (await import('./upkeep')).upkeep }),
  ],
};
