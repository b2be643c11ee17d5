import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { maintenanceSections } from '@/screens/support/maintenance/model/maintenanceSections';
import { menusFor } from '../../menus/model/applianceMenus';
import { dashboardBodies } from '../../model/dashboardBodies';

const subject = { activeAppliance: true } as const;

export const cordlessVacuums: Subsystem = {
  name: 'cordlessVacuums',
  screens: {
    [Screen.CvcDiscover]: { load: async () => (await import('./CvcDiscoverScreen')).CvcDiscoverScreen, subject },
    [Screen.ApplianceHelpCvc]: {
      load: async () => (await import('./CvcTroubleshootingScreen')).CvcTroubleshootingScreen,
      subject,
    },
  },
  brings: [
    dashboardBodies.with({ for: ['CVC'], load: async () => (await import('./CvcDashboard')).CvcDashboard }),
    ...menusFor(['CVC'], async () => (await import('./vacuumMenus')).menus),
    maintenanceSections.with({ for: ['CVC'], load: async () => (await import('./upkeep')).upkeep }),
  ],
};
