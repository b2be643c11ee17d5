import { NavigationService } from '@/app/core/NavigationService';

/** Whether the app has such a page: a name may be known before its subsystem is there. */
export const hasRoute = (name: string) =>
  NavigationService.getNavigation()?.getRootState()?.routeNames.includes(name) ?? false;
