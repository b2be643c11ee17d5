import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';

const subject = { activeAppliance: true } as const;

export const statistics: Subsystem = {
  name: 'statistics',
  logic: { slices: ['statistics'], load: async () => (await import('./logic')).logic },
  screens: {
    LaundryStatistics: {
      load: async () => (await import('./laundry/LaundryStatisticsScreen')).LaundryStatisticsScreen,
      subject,
    },
    CommonsStatistics: {
      load: async () => (await import('./programs/CommonsStatisticsScreen')).CommonsStatisticsScreen,
      subject,
    },
    StatisticsAc: {
      load: async () => (await import('./air-conditioner/StatisticsAcScreen')).StatisticsAcScreen,
      subject,
    },
    HPWHStatistics: {
      load: async () => (await import('./water-heater/HPWHStatisticsScreen')).HPWHStatisticsScreen,
      subject,
    },
    [Screen.InverterStatistics]: {
      load: async () => (await import('./inverter/InverterStatisticsScreen')).InverterStatisticsScreen,
      subject,
    },
  },
};
