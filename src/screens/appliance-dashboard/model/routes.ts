import type { NoParams, RouteName, RouteParams } from '@/app/core/Routes';
import type { ApplianceGroupRecord } from '@/appliances/model/ApplianceGroupRecord';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';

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

interface ProgramDetailParams {
  selectedCommandValues: Omit<FavoriteCommand, 'command'> & { command?: object };
  program?: unknown;
  isOnlyWashing?: boolean;
}

declare module '@/app/core/Routes' {
  interface Routes {
    ApplianceDashboardWithTab: DashboardParams;
    ApplianceDashboard: Omit<DashboardParams, 'screen' | 'params'>;
    More: NoParams;
    ApplianceHistory: NoParams;

    Favourites: NoParams;
    NewFavourite: { programName: string };
    FavouriteReminder: { favourite: FavoriteCommand };
    ProgramCycleDetails: ProgramDetailParams;
    ProgramDetailTresk: ProgramDetailParams;

    AirConditionerHub: NoParams;
    GroupPage: { id: string };
    AirConditionerGroupCreation: {
      id?: string;
      isGroupDetail?: boolean;
      groupDetail?: ApplianceGroupRecord;
      singleAdd?: boolean;
      isFromDashboard?: boolean;
    };
  }
}
