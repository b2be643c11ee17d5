import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { activeRoute, DASHBOARD_FRAME } from '@/app/frame/navigation/model/routes';
import { namedAppliance } from '@/app/frame/navigation/model/subject';
import type { Notice } from '../model/Notice';

/**
 * Opens the appliance of a notice, on the unit that it names. Returns false if a page with unsaved changes is still in
 * sight: it asks the person first.
 */
export function openDashboard({ macAddress, unit: unitName }: Pick<Notice, 'macAddress' | 'unit'>): boolean {
  if (!macAddress) return false;
  NavigationService.navigate(Screen.ApplianceDashboardWithTab, {
    activeApplianceId: macAddress,
    ...(unitName && { unitName }),
  });
  const state = NavigationService.getNavigation()?.getRootState();
  const route = state && activeRoute(state);
  return !route || (route.name === DASHBOARD_FRAME && namedAppliance({ ...route.params }) === macAddress);
}
