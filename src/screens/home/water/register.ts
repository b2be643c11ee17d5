/*
 * Describes the water pages to the app: their state logic, their screens and the choices handed to
 * `lastingChoices`. Logic and screens are imported dynamically, so their code is loaded only when
 * a `load` is called.
 */
import { lastingChoices } from '@/account/session/lastingChoices';
import type { Subsystem } from '@/app/core/Subsystem';

/**
 * The slice is listed by the `name` it has in `waterSlice`, so the two must change together.
 */
export const waterTracking: Subsystem = {
  name: 'waterTracking',
  logic: { slices: ['waterTracking'], load: async () => (await import('./logic')).logic },
  brings: [lastingChoices.with({ waterTracking: ['unit', 'previousUnit'] })],
  screens: {
    WaterTracking: { load: async () => (await import('./WaterTrackingScreen')).WaterTrackingScreen },
    WaterTrackingStatistics: {
      load: async () => (await import('./WaterTrackingStatisticsScreen')).WaterTrackingStatisticsScreen,
    },
    WTChangeDailyGoal: { load: async () => (await import('./WTChangeDailyGoalScreen')).WTChangeDailyGoalScreen },
    WTChangeMeasureUnit: { load: async () => (await import('./WTChangeMeasureUnitScreen')).WTChangeMeasureUnitScreen },
  },
};
