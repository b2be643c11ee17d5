import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { dashboardBodies } from '../../../model/dashboardBodies';

const subject = { activeAppliance: true } as const;

export const waterTanks: Subsystem = {
  name: 'waterTanks',
  screens: {
    DHWManagement: { load: async () => (await import('./DHWManagementScreen')).DHWManagementScreen, subject },
    [Screen.DomesticWaterTankModes]: {
      load: async () => (await import('./DomesticWaterTankModesScreen')).DomesticWaterTankModesScreen,
      subject,
    },
    [Screen.SterilizeDHW]: { load: async () => (await import('./SterilizeDHWScreen')).SterilizeDHWScreen, subject },
    [Screen.DHWSchedule]: { load: async () => (await import('./DHWScheduleScreen')).DHWScheduleScreen, subject },
  },
  brings: [dashboardBodies.with({ for: ['WT'], load: async () => (await import('./TankDashboard')).TankDashboard })],
};
