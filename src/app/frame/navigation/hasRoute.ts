import { NavigationService } from '@/app/core/NavigationService';
import type { RouteName } from '@/app/core/Routes';

/** Whether the app has such a page: a name may be known before its subsystem is there. */
export const hasRoute = (name: RouteName) =>
  NavigationService.getNavigation()?.getRootState()?.routeNames.includes(name) ?? false;
