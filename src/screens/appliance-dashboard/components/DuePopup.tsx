import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useInSight } from '@/_shared/design-system/components/overlay/useInSight';
import { uuid } from '@/notifications/model/uuid';
import { useNotification } from '@/notifications/useNotification';
import type { DashboardPopup } from '../model/DashboardPopup';

/**
 * Shows a popup while `isDue` holds and the dashboard is in sight, and closes it when it doesn't hold any more. If a link
 * or a notice covers the dashboard before the answer, the popup comes again with it.
 */
export function DuePopup<Facts>({ popup, facts }: { popup: DashboardPopup<Facts>; facts: Facts }) {
  const { ofPage, closePopupsOf, isAlreadyPushed } = useNotification();
  // The next appliance's dashboard, or a question, may have opened a popup with the same id.
  const [own] = useState(uuid);
  const isInSight = useInSight();
  const wasRaised = useRef(false);
  const isDue = popup.isDue(facts);

  const raise = useEffectEvent(() => {
    if (wasRaised.current || isAlreadyPushed(popup.id)) return;
    wasRaised.current = true;
    ofPage(own).immersivePopup(popup.id, popup.content(facts));
  });
  const withdraw = useEffectEvent(() => {
    closePopupsOf(own);
    if (!popup.isOnce) wasRaised.current = false;
  });
  const putOff = useEffectEvent(() => {
    if (closePopupsOf(own)) wasRaised.current = false;
  });
  useEffect(() => (isDue ? () => withdraw() : undefined), [isDue]);
  // Layout effects, as in `usePageNotification`.
  useLayoutEffect(() => (isInSight ? () => putOff() : undefined), [isInSight]);
  useLayoutEffect(() => {
    if (isDue && isInSight) raise();
  }, [isDue, isInSight]);
  return null;
}
