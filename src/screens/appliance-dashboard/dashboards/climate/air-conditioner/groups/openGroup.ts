import { NavigationService } from '@/app/core/NavigationService';
import type { RouteName, RouteParams } from '@/app/core/Routes';
import { Screen } from '@/app/core/Screen';

/** Opens a group's dashboard, at its first tab unless another is named. */
export const openGroup = (id: string, screen: RouteName = Screen.ApplianceDashboard, params?: RouteParams) =>
  NavigationService.navigate(Screen.ApplianceDashboardWithTab, {
    isGroup: true,
    activeApplianceId: id,
    screen,
    params,
  });
