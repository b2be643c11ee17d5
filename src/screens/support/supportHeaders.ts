import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';

const { goBack, isOpen, popToFirsOrLastOccurrence } = NavigationService;

export const support: RouteHeader = ({ from }) => ({
  kind: 'DefaultHeader',
  gestureEnabled: false,
  title: 'WASHING_CMD&CTRL.DASHBOARD_MENU_MORE.SUPPORT',
  leftAction() {
    const origin = from === Screen.MyAppliances ? Screen.MyAppliances : Screen.ApplianceDashboardWithTab;
    // A check-up that was opened by a notice on the home screen has no dashboard in the history.
    if (origin === Screen.MyAppliances || isOpen(origin)) popToFirsOrLastOccurrence(origin, true);
    else goBack();
  },
});
