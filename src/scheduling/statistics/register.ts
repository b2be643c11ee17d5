/*
 * Declares the statistics subsystem with its logic and screens. Both are behind dynamic imports,
 * so naming them here doesn't load their code.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';

/**
 * The entry in `logic.slices` is the `name` of `statisticsSlice`, written as text because
 * importing the slice would load it at once. The keys of `screens` correspond to the names in
 * `model/routes.ts`.
 */
export const statistics: Subsystem = {
  name: 'statistics',
  subject: { activeAppliance: true },
  logic: { slices: ['statistics'], load: async () => (await import('./logic')).logic },
  screens: {
    LaundryStatistics: {
      load: async () => (await import('./laundry/LaundryStatisticsScreen')).LaundryStatisticsScreen,
    },
    CommonsStatistics: {
      load: async () => (await import('./programs/CommonsStatisticsScreen')).CommonsStatisticsScreen,
    },
    StatisticsAc: { load: async () => (await import('./air-conditioner/StatisticsAcScreen')).StatisticsAcScreen },
    HPWHStatistics: { load: async () => (await import('./water-heater/HPWHStatisticsScreen')).HPWHStatisticsScreen },
    [Screen.InverterStatistics]: {
      load: async () => (await import('./inverter/InverterStatisticsScreen')).InverterStatisticsScreen,
    },
  },
};
