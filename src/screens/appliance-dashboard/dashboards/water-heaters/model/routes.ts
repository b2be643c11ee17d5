import type { NoParams } from '@/app/core/Routes';
import type { WalkthroughParams } from '@/screens/content/tutorials/model/routes';

declare module '@/app/core/Routes' {
  interface Routes {
    ElecWHModeSettings: NoParams;
    WaterHeaterStatistics: NoParams;
    SmartEnergy: NoParams;
    WHWalkthrough: WalkthroughParams;
    HPWHWalkthrough: WalkthroughParams;
  }
}

declare module '@/screens/appliance-dashboard/model/routes' {
  interface DashboardParams {
    /** Opens the page about the inverter's scenario for a water heater. */
    smartEnergyRoute?: boolean;
  }
}
