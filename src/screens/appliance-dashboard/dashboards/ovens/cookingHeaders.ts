import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';

/** Of the camera's recognition, whose steps aren't gone back through. */
export const recognition: RouteHeader = () => ({
  kind: 'DefaultHeader',
  title: 'OV.TOLVITASTE.TITLE',
  back: true,
  withXClose: true,
  leftAction: () => NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.ApplianceDashboard }),
});
