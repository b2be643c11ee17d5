import type { NoParams } from '@/app/core/Routes';
import type { WalkthroughParams } from '@/screens/content/tutorials/model/routes';

declare module '@/app/core/Routes' {
  interface Routes {
    /** If set, the selected mode is stored in the draft of a global schedule, and the page closes. */
    HeatPumpModes: { isFromSchedule?: boolean };
    TurboMode: { fromSpecialFeature?: boolean };
    OperatingDetails: NoParams;
    HeatPumpStatistics: NoParams;
    ATWWalkthrough: WalkthroughParams;
    WTWalkthrough: WalkthroughParams;
  }
}
