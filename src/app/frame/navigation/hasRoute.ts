import { NavigationService } from '@/app/core/NavigationService';
import type { RouteName } from '@/app/core/Routes';

/** Whether this version of the app has such a page. For names that come from outside: in a link, a notice, a content. */
export const hasRoute = (name: RouteName) =>
  NavigationService.getNavigation()?.getRootState()?.routeNames.includes(name) ?? false;
