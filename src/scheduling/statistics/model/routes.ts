/*
 * Adds these screens, none with parameters, to the app's `Routes` by declaration merging.
 */
import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    LaundryStatistics: NoParams;
    CommonsStatistics: NoParams;
    StatisticsAc: NoParams;
    HPWHStatistics: NoParams;
    InverterStatistics: NoParams;
  }
}
