import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { useInSight } from '@/_shared/design-system/components/overlay/useInSight';
import { uuid } from './model/uuid';
import { useNotification, type Notifications } from './useNotification';

/**
 * As `useNotification`, for popups that belong to their page, such as questions about the open appliance. When a link or
 * a notice covers the page, or it's left, they close without an answer: that would be about the appliance above.
 */
export function usePageNotification(): Notifications {
  const [page] = useState(uuid);
  const { ofPage, closePopupsOf } = useNotification();
  const isInSight = useInSight();
  const close = useEffectEvent(() => void closePopupsOf(page));
  // A layout effect also ends when a page of another appliance covers this one, which then isn't rendered.
  useLayoutEffect(() => (isInSight ? () => close() : undefined), [isInSight]);
  return ofPage(page);
}
