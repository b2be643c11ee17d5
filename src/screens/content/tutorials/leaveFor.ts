import { NavigationService } from '@/app/core/NavigationService';
import type { RouteName, RouteParams } from '@/app/core/Routes';

/** Navigates to a route and removes the introduction from the history. */
export function leaveFor(route: RouteName, params?: RouteParams) {
  if (NavigationService.isOpen(route)) NavigationService.navigate(route, params);
  else NavigationService.replace(route, params);
}
