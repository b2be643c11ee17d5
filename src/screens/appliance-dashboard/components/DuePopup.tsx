import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { useInSight } from '@/_shared/design-system/components/overlay/useInSight';
import { useNotification } from '@/notifications/useNotification';
import type { DashboardPopup } from '../model/DashboardPopup';

/**
 * Shows a popup while `isDue` holds and the dashboard is in sight, and closes it when it doesn't hold any more. If a link
 * or a notice covers the dashboard before the answer, the popup comes again with it.
 */
export function DuePopup<Facts>({ popup, facts }: { popup: DashboardPopup<Facts>; facts: Facts }) {
  const notifications = useNotification();
  const isInSight = useInSight();
  const wasRaised = useRef(false);
  const isDue = popup.isDue(facts);

  const raise = useEffectEvent(() => {
    if (wasRaised.current || notifications.isAlreadyPushed(popup.id)) return;
    wasRaised.current = true;
    notifications.immersivePopup(popup.id, popup.content(facts));
  });
  const withdraw = useEffectEvent(() => {
    notifications.closeNotificationsByTypeId(popup.id);
    if (!popup.isOnce) wasRaised.current = false;
  });
  const putOff = useEffectEvent(() => {
    if (!notifications.isAlreadyPushed(popup.id)) return;
    notifications.closeNotificationsByTypeId(popup.id);
    wasRaised.current = false;
  });
  useEffect(() => (isDue ? () => withdraw() : undefined), [isDue]);
  // Layout effects, as in `useClosedWithPage`.
  useLayoutEffect(() => (isInSight ? () => putOff() : undefined), [isInSight]);
  useLayoutEffect(() => {
    if (isDue && isInSight) raise();
  }, [isDue, isInSight]);
  return null;
}
