/*
 * Describes the headers of two laundry screens as functions of the route, with buttons that act
 * through the navigation service.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';

const { goBack, setParams } = NavigationService;

export const scheduleCycle: RouteHeader = () => ({
  kind: 'DefaultHeader',
  title: 'WASHING_CMD&CTRL.HEADER_NAME.SCHEDULE_CYCLE',
  rightIconName: 'question-mark-circle',
  // Only sets a route parameter; the screen has to react to `openInfo` itself.
  rightAction: () => setParams({ openInfo: true }),
  leftAction: goBack,
});

/**
 * With `isEditNavigation` an X replaces the back arrow; both run the same `leftAction`.
 */
export const goodnightOption: RouteHeader = ({ isPet, isEditNavigation }) => ({
  kind: 'DefaultHeader',
  title: isPet ? undefined : 'WASHING_CMD&CTRL.DASHBOARD_MENU_MORE_SETTINGS.GOODNIGHT_OPTION_TITLE',
  back: !isEditNavigation,
  withXClose: Boolean(isEditNavigation),
  leftAction() {
    mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.NO_GN_OPTION });
    goBack();
  },
});
