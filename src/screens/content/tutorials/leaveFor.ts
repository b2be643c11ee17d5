import { NavigationService } from '@/app/core/NavigationService';
import type { RouteName, RouteParams } from '@/app/core/Routes';

/** Goes on to a route so that the way back doesn't lead through the introduction again. */
export function leaveFor(route: RouteName, params?: RouteParams) {
  if (NavigationService.isOpen(route)) NavigationService.navigate(route, params);
  else NavigationService.replace(route, params);
}
