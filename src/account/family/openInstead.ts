import { NavigationService } from '@/app/core/NavigationService';
import type { ParamsArgument, RouteName } from '@/app/core/Routes';

/** Replaces the current route by another, or goes back to that if it's already open. */
export function openInstead<Name extends RouteName>(route: Name, ...params: ParamsArgument<Name>) {
  if (NavigationService.isOpen(route)) NavigationService.navigate(route, ...params);
  else NavigationService.replace(route, ...params);
}
