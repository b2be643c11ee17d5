import type { NoParams, RouteName, RouteParams } from '@/app/core/Routes';

/** The parameters of the dashboard screen. Subsystems extend this interface with their own. */
export interface DashboardParams {
  /** The appliance. It can also be in `params.activeApplianceId`. Defaults to the active one. */
  macAddress?: string;
  activeApplianceId?: string;
  /** The tab to show, and its parameters. */
  screen?: RouteName;
  params?: RouteParams;
  /** The page inside that tab. */
  tabView?: number;
  initialTab?: number;
  isGroup?: boolean;
  unitName?: 'WM' | 'TD';
  isAccessory?: boolean;
  accessoryType?: string;
  activeProbeId?: string;
  activeWidgetId?: string;
}

declare module '@/app/core/Routes' {
  interface Routes {
    ApplianceDashboardWithTab: DashboardParams;
    ApplianceDashboard: Omit<DashboardParams, 'screen' | 'params'>;
    More: NoParams;
    ApplianceHistory: NoParams;
  }
}
