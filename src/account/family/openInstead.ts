import { NavigationService } from '@/app/core/NavigationService';
import type { ParamsArgument, RouteName } from '@/app/core/Routes';

/** Opens a route in the place of the present one, or goes back to it where it's open already. */
export function openInstead<Name extends RouteName>(route: Name, ...params: ParamsArgument<Name>) {
  if (NavigationService.isOpen(route)) NavigationService.navigate(route, ...params);
  else NavigationService.replace(route, ...params);
}
