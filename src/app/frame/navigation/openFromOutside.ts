import { NavigationService } from '@/app/core/NavigationService';
import type { RouteName, RouteParams } from '@/app/core/Routes';
import { screenOfRoute } from '../deep-links/model/linkTarget';

/**
 * The one door for a route that a link, a notice or a text of the cloud names. Tells whether it's one that they may
 * open. Nobody has checked the parameters: the screen's subject does that.
 */
export function openFromOutside(name: string, params?: RouteParams): boolean {
  const route = screenOfRoute(name);
  if (route) NavigationService.navigate<RouteName>(route, params);
  return route !== undefined;
}
