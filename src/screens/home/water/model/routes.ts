/*
 * Adds the water pages to the app's typed routes; only `WaterTracking` takes parameters.
 */
import type { NoParams } from '@/app/core/Routes';
import type { WidgetParams } from '../../model/WidgetParams';

declare module '@/app/core/Routes' {
  interface Routes {
    WaterTracking: WidgetParams;
    WaterTrackingStatistics: NoParams;
    WTChangeDailyGoal: NoParams;
    WTChangeMeasureUnit: NoParams;
  }
}
