import { useEffect, useRef } from 'react';
import { useInSight } from '@/_shared/design-system/components/overlay/useInSight';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useTutorialDone, useTutorials } from '@/app/frame/tutorials/useTutorials';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { usePageNotification } from '@/notifications/usePageNotification';

/** Calls `trigger` once if the person has never been asked for their goal, and sees the page. */
function useOnReceiveSetWaterTrackingDailyGoal(trigger: () => void) {
  const isDone = useTutorialDone(TutorialTypeKeys.WaterTrackingPopUp);
  const { isAlreadyPushed } = useNotification();
  const isInSight = useInSight();
  const hasAsked = useRef(false);
  useEffect(() => {
    if (isDone || !isInSight || hasAsked.current) return;
    // Also if the popup of an earlier visit is still open: closing it must not open another.
    hasAsked.current = true;
    if (!isAlreadyPushed(NotificationIds.WIDGET_ID.SET_WATER_TRACKING_DAILY_GOAL)) trigger();
  }, [isDone, isInSight, isAlreadyPushed, trigger]);
}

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
