import type { WalkthroughParams } from '@/screens/content/tutorials/model/routes';

declare module '@/app/core/Routes' {
  interface Routes {
    EcoDelayWalkthrough: WalkthroughParams;
    WalkthroughScreen: WalkthroughParams;
  }
}

declare module '@/screens/appliance-dashboard/model/routes' {
  interface DashboardParams {
    /** Set if the dryer was opened from the notification about a finished wash. */
    syncCycle?: unknown;
    /** The washer of that notification. */
    washerId?: string;
  }
}
