import type { Subsystem } from '@/app/core/Subsystem';
import { contentsOnlyBodies, dashboardBodies } from '../model/dashboardBodies';

export const contentsOnly: Subsystem = {
  name: 'contentsOnly',
  screens: {
    CvcDiscover: {
      load: async () => (await import('./CvcDiscoverScreen')).CvcDiscoverScreen,
      subject: { activeAppliance: true },
    },
  },
  brings: [
    dashboardBodies.with({ for: ['CVC'], load: async () => (await import('./CvcDashboard')).CvcDashboard }),
    contentsOnlyBodies.with({
      for: ['IH', 'OV', 'MW'],
      load: async () => (await import('./CookingContentsOnlyDashboard')).CookingContentsOnlyDashboard,
    }),
    contentsOnlyBodies.with({
      for: ['KT', 'TO', 'BL', 'CH', 'HB', 'MB', 'AF', 'MAF', 'CM'],
      load: async () => (await import('./KsdaContentsDashboard')).KsdaContentsDashboard,
    }),
  ],
};
