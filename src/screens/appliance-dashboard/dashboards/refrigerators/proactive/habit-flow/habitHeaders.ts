/*
 * Builds the header shared by the habit pages; its info button only sets `openInfo` on the route's
 * parameters.
 */
import { NavigationService } from '@/app/core/NavigationService';
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';

export const profileHabit: RouteHeader = () => ({
  kind: 'AssistanceHeader',
  title: 'REF.DASHBOARD_MENU.PROACTIVE_TEMPERATURE',
  hideRightSlot: false,
  gestureEnabled: false,
  onPressInfo: () => NavigationService.setParams<'ProfileHabitRefrigerator'>({ openInfo: true }),
});
