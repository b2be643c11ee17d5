import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useNotification } from '@/notifications/useNotification';
import type { DashboardPopup } from '../model/DashboardPopup';

/** Shows a popup while `isDue` holds and the dashboard is focused, and closes it when it doesn't hold any more. */
export function DuePopup<Facts>({ popup, facts }: { popup: DashboardPopup<Facts>; facts: Facts }) {
  const notifications = useNotification();
  const isFocused = useIsFocused();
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
  useEffect(() => (isDue ? () => withdraw() : undefined), [isDue]);
  useEffect(() => {
    if (isDue && isFocused) raise();
  }, [isDue, isFocused]);
  return null;
}
