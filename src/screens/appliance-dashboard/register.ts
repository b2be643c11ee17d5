import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';

export const applianceDashboard: Subsystem = {
  name: 'appliance-dashboard',
  screens: {
    [Screen.ApplianceDashboardWithTab]: {
      load: async () => (await import('./ApplianceDashboardScreen')).ApplianceDashboardScreen,
    },
  },
};
