import type { NoParams, RouteName, RouteParams } from '@/app/core/Routes';

/** What the dashboard's frame is told. A family adds its own parameters to this interface, as it adds its routes. */
export interface DashboardParams {
  /** Either names the appliance, as does `params.activeApplianceId`. Without them it's the active one. */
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
