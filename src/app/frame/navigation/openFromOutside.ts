import { NavigationService } from '@/app/core/NavigationService';
import type { RouteName, RouteParams } from '@/app/core/Routes';
import { screenOfRoute } from './model/linkTarget';

/**
 * Opens a route that is named by a link, a notice or a text of the cloud; all of these must go through here. Returns
 * whether the route is allowed. The parameters are unchecked: the screen's subject checks them.
 */
export function openFromOutside(name: string, params?: RouteParams): boolean {
  const route = screenOfRoute(name);
  if (route) NavigationService.navigate<RouteName>(route, params);
  return route !== undefined;
}
