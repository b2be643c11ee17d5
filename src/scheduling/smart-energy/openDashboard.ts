import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';

/** Back to the first tab of the open appliance, where its plan shows. */
export const openDashboard = () =>
  NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.ApplianceDashboard });
