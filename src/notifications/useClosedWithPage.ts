import { useEffectEvent, useLayoutEffect } from 'react';
import { useInSight } from '@/_shared/design-system/components/overlay/useInSight';
import type { NotificationId } from './model/NotificationIds';
import { useNotification } from './useNotification';

/**
 * Closes a popup that a page opens by itself when the page is left or covered, by a link or a notice. It would lie above
 * the next page, and its answer would be about something else.
 */
export function useClosedWithPage(id: NotificationId) {
  const { closeNotificationsByTypeId } = useNotification();
  const isInSight = useInSight();
  const close = useEffectEvent(() => closeNotificationsByTypeId(id));
  // A layout effect also ends when a page of another appliance covers this one, which then isn't rendered.
  useLayoutEffect(() => (isInSight ? () => close() : undefined), [isInSight]);
}
