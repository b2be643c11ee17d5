import { useEffect, useEffectEvent } from 'react';
import type { NotificationId } from './model/NotificationIds';
import { useNotification } from './useNotification';

/**
 * Closes a popup that a page opens by itself when the page is left, by a link or a notice. It would lie above the next
 * page, and its answer would be about something else.
 */
export function useClosedWithPage(id: NotificationId) {
  const { closeNotificationsByTypeId } = useNotification();
  const close = useEffectEvent(() => closeNotificationsByTypeId(id));
  useEffect(() => () => close(), []);
}
