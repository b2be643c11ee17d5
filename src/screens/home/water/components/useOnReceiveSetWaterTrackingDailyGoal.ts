import { useEffect, useRef } from 'react';
import { useInSight } from '@/_shared/design-system/components/overlay/useInSight';
import { useTutorialDone } from '@/app/frame/tutorials/useTutorials';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';

/** Calls `trigger` once if the person has never been asked for their goal, and sees the page. */
export function useOnReceiveSetWaterTrackingDailyGoal(trigger: () => void) {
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
