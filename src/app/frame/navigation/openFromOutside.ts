import { NavigationService } from '@/app/core/NavigationService';
import type { RouteName, RouteParams } from '@/app/core/Routes';
import { Screen } from '@/app/core/Screen';
import { getStore } from '@/app/core/storeHandle';
import { activeApplianceIn } from './activeApplianceIn';
import { screenOfRoute } from './model/linkTarget';
import { namedAppliance } from './model/subject';

/** They are open once at most. */
const single: readonly RouteName[] = [Screen.MyAppliances, Screen.ApplianceDashboardWithTab];

/**
 * Opens a route that is named by a link, a notice or a text of the cloud; all of these must go through here. Returns
 * whether the route is allowed. The parameters are unchecked: the screen's subject checks them. A page about another
 * appliance opens above the present one, which may be the same page, half-written.
 */
export function openFromOutside(name: string, params: RouteParams = {}): boolean {
  const route = screenOfRoute(name);
  if (!route) return false;
  const named = namedAppliance(params);
  const isOther = !!named && named !== activeApplianceIn(getStore().getState());
  NavigationService[isOther && !single.includes(route) ? 'push' : 'navigate']<RouteName>(route, params);
  return true;
}
