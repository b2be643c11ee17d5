import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';

/** Opens the tab if the dashboard has one, otherwise a page. */
export const openTankModes = () =>
  NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.DomesticWaterTankModes });

export const openZoneProgram = (selectedZone: 'eco' | 'holiday') =>
  NavigationService.navigate(Screen.ZonePrograms, { selectedZone });
