import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';

/** For the recognition by the camera, whose steps can't be reopened by going back. */
export const recognition: RouteHeader = () => ({
  kind: 'DefaultHeader',
  title: 'OV.TOLVITASTE.TITLE',
  back: true,
  withXClose: true,
  leftAction: () => NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.ApplianceDashboard }),
});
