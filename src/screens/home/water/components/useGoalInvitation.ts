import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useTutorials } from '@/app/frame/tutorials/useTutorials';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { usePageNotification } from '@/notifications/usePageNotification';
import { useOnReceiveSetWaterTrackingDailyGoal } from './useOnReceiveSetWaterTrackingDailyGoal';

/**
 * The popup on the first visit. It's shown only once, however it's closed. If the page is left or covered before that, by
 * a link or a notice, it comes again with the next visit.
 */
export function useGoalInvitation() {
  const { immersivePopup } = usePageNotification();
  const { completeTutorial } = useTutorials();
  const remember = () => void completeTutorial(TutorialTypeKeys.WaterTrackingPopUp);

  useOnReceiveSetWaterTrackingDailyGoal(() =>
    immersivePopup(NotificationIds.WIDGET_ID.SET_WATER_TRACKING_DAILY_GOAL, {
      title: translate('HUBS_WIDGET.WATER_TRACKING.DAILY_GOAL_POPUP_TITLE'),
      description: translate('HUBS_WIDGET.WATER_TRACKING.DAILY_GOAL_POPUP_DESCRIPTION'),
      primaryButtonText: translate('HUBS_WIDGET.WATER_TRACKING.DAILY_GOAL_POPUP_OK'),
      secondaryButtonText: translate('HUBS_WIDGET.WATER_TRACKING.DAILY_GOAL_POPUP_WILL_DO_LATER'),
      onPressPrimaryButton: () => NavigationService.navigate('WTChangeDailyGoal'),
      onPressSecondaryButton: remember,
      completeImmersivePopup: remember,
    }),
  );
}
