import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    /** For a global schedule it fills the draft, and leads back. */
    HeatPumpModes: { isFromSchedule?: boolean };
    TurboMode: { fromSpecialFeature?: boolean };
    OperatingDetails: NoParams;
    HeatPumpStatistics: NoParams;
  }
}
