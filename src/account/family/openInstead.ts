import { NavigationService } from '@/app/core/NavigationService';

/** Opens a route in the place of the present one, or goes back to it where it's open already. */
export function openInstead(route: string) {
  const isOpen = NavigationService.getNavigation()
    ?.getRootState()
    ?.routes.some(({ name }) => name === route);
  if (isOpen) NavigationService.navigate(route);
  else NavigationService.replace(route);
}
