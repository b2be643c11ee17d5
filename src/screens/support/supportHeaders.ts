import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';

const { popToFirsOrLastOccurrence } = NavigationService;

export const support: RouteHeader = ({ from }) => ({
  kind: 'DefaultHeader',
  gestureEnabled: false,
  title: 'WASHING_CMD&CTRL.DASHBOARD_MENU_MORE.SUPPORT',
  useNewDSHeader: true,
  leftAction: () =>
    popToFirsOrLastOccurrence(
      from === Screen.MyAppliances ? Screen.MyAppliances : Screen.ApplianceDashboardWithTab,
      true,
    ),
});
