/*
 * Describes the header of the rankings page, whose left button leads to the appliance dashboard.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';

/**
 * Taken off the service once, so it is called without its object and must not depend on `this`.
 */
const { navigate } = NavigationService;

export const rankings: RouteHeader = () => ({
  kind: 'AssistanceHeader',
  title: 'GAMIFICATION.RANKINGS.TITLE',
  confirmBack: false,
  onPressLeft: () => navigate(Screen.ApplianceDashboardWithTab),
  hideRightSlot: true,
  goBack: true,
});
