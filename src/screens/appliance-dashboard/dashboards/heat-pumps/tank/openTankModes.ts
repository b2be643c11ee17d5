import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';

/** A tab where the dashboard has one for it, else a page above. */
export const openTankModes = () =>
  NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.DomesticWaterTankModes });
