import { NavigationService } from '@/app/core/NavigationService';
import type { ParamsOf } from '@/app/core/Routes';
import { Screen } from '@/app/core/Screen';
import { goHome } from './goHome';
import { afterStart } from './waysOut';

/** With parameters for the dashboard, such as a message that it shows. */
export function showDashboardWith(params: Omit<ParamsOf<'ApplianceDashboardWithTab'>, 'screen'>) {
  afterStart.take(() => {
    if (!NavigationService.isOpen(Screen.ApplianceDashboardWithTab)) goHome();
    NavigationService.navigate(Screen.ApplianceDashboardWithTab, { ...params, screen: Screen.ApplianceDashboard });
  });
}

/**
 * Leaves for the active appliance's dashboard. If it isn't below, it opens right above the home, so that nobody goes
 * back to a program and starts it again.
 */
export const showDashboard = () => showDashboardWith({});
