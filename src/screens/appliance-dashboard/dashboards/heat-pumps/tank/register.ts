/*
 * Declares the tank's screens and adds its dashboard to the shared dashboard bodies for the type
 * 'WT'. The modules are imported inside the load functions, so a screen's code is fetched when its
 * load is called and not when this declaration is read.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { dashboardBodies } from '../../../model/dashboardBodies';

export const waterTanks: Subsystem = {
  name: 'waterTanks',
  subject: { activeAppliance: true },
  screens: {
    DHWManagement: { load: async () => (await import('./DHWManagementScreen')).DHWManagementScreen },
    [Screen.DomesticWaterTankModes]: {
      load: async () => (await import('./DomesticWaterTankModesScreen')).DomesticWaterTankModesScreen,
    },
    [Screen.SterilizeDHW]: { load: async () => (await import('./SterilizeDHWScreen')).SterilizeDHWScreen },
    [Screen.DHWSchedule]: { load: async () => (await import('./DHWScheduleScreen')).DHWScheduleScreen },
  },
  brings: [dashboardBodies.with({ for: ['WT'], load: async () => (await import('./TankDashboard')).TankDashboard })],
};
