/** What notices and the help hand over. The page itself is about the active appliance. */
interface NavigationPayload {
  navParams?: { applianceId?: string; series?: string; applianceTypeFromPayload?: string };
}

interface OfAppliance {
  macAddress?: string;
}

declare module '@/app/core/Routes' {
  interface Routes {
    Maintenance: OfAppliance & NavigationPayload;
    MaintenanceCVC: OfAppliance & { navigationPayload?: NavigationPayload };
    SmartCheckUp: OfAppliance;
  }
}

declare module '@/screens/appliance-dashboard/model/routes' {
  interface DashboardParams extends NavigationPayload {
    /** A refrigerator's water filter has just been replaced. */
    resettedWaterFilterCounter?: boolean;
  }
}
