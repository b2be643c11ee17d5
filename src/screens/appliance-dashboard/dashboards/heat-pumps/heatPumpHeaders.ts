/*
 * Builds the headers of two heat pump pages from their route parameters. In both, the actions on
 * offer lead back.
 */
import { NavigationService } from '@/app/core/NavigationService';
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';

const { goBack } = NavigationService;

export const heatPumpMode: RouteHeader = ({ isFromSchedule }) => ({
  kind: 'DefaultHeader',
  title: 'GENERAL.ATW_DASHBOARD.GLOBAL_MODE',
  back: true,
  leftAction: goBack,
  rightAction: goBack,
  rightIconName: isFromSchedule ? 'x-close' : '',
  hideLeftAction: Boolean(isFromSchedule),
});

/**
 * Opened from the special features, the page gets a back button; otherwise a close icon on the
 * right takes its place.
 */
export const heatPumpTurbo: RouteHeader = ({ fromSpecialFeature }) => ({
  kind: 'DefaultHeader',
  title: 'ATW.TURBO.TITLE',
  ...(fromSpecialFeature
    ? { back: true, leftAction: goBack }
    : { rightAction: goBack, rightIconName: 'x-close', hideLeftAction: true }),
});
