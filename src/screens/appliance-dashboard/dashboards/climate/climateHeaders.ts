/*
 * Builds the header for an air conditioner group, whose title and left button depend on the
 * route's params.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';

const { goBack, navigate, setParams } = NavigationService;

export const airConditionerGroup: RouteHeader = ({ isGroupDetail, singleAdd, isFromDashboard }) => ({
  kind: 'AssistanceHeader',
  title: isGroupDetail ? 'AC.GROUP_DASHBOARD.GROUP_DETAILS' : 'AC.GROUP_DASHBOARD.NEW_GROUP',
  hideRightSlot: true,
  goBack: false,
  // The order matters: with singleAdd set, the press just resets that param and doesn't navigate,
  // whatever isFromDashboard says.
  onPressLeft() {
    if (singleAdd) setParams({ singleAdd: false });
    else if (isFromDashboard) navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.GroupPage });
    else goBack();
  },
});
