import { NavigationContainerRefContext } from '@react-navigation/native';
import { use, useEffect, useState, useSyncExternalStore, type ReactNode } from 'react';
import { useStore } from 'react-redux';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { Raised } from '@/_shared/design-system/components/overlay/windows';
import { TellReasonContext } from '@/_shared/design-system/components/TellReasonContext';
import { authSlice } from '@/account/state/authSlice';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { NotificationId } from './model/NotificationIds';
import { barOf, NotificationQueue, popupOf } from './NotificationQueue';
import { popupsSlice } from './state/popupsSlice';
import { NotificationContext, notificationsOf } from './useNotification';

const NotificationView = lazyPart(
  'NotificationView',
  async () => (await import('./components/NotificationView')).NotificationView,
);

/** Written out, as the sign-in would load the list of all ids for it. */
const DISABLED_REASON = 'GENERAL_ID.DISABLED_REASON' satisfies NotificationId;

/** Shows why a disabled control can't be used. A new reason replaces the former one. */
const reasonTeller = (queue: NotificationQueue) => (text: string) => {
  const { closeNotificationsByTypeId, toastMessageV2 } = notificationsOf(queue, queue.getQueued());
  closeNotificationsByTypeId(DISABLED_REASON);
  toastMessageV2(DISABLED_REASON, { text, icon: { name: 'icon.cross.info' }, isVisible: true });
};

/** Removes a reason when its page is left, whether it's visible or still queued. */
function useReasonEndsWithPage(queue: NotificationQueue) {
  const navigator = use(NavigationContainerRefContext);
  useEffect(() => {
    let page: string | undefined;
    return navigator?.addListener('state', () => {
      const former = page;
      page = navigator.getCurrentRoute()?.key;
      if (page !== former) queue.remove(({ id }) => id === DISABLED_REASON);
    });
  }, [navigator, queue]);
}

/** Shows the notifications of all components below it, on top of everything else. */
export function NotificationProvider({ children }: { children: ReactNode }) {
  const store = useStore<AppState>();
  const [queue] = useState(
    () => new NotificationQueue(async (id) => !popupsSlice.selectors.getPopup(store.getState(), id)),
  );
  const [tellReason] = useState(() => reasonTeller(queue));
  const queued = useSyncExternalStore(queue.subscribe, queue.getQueued);
  const isLoggedIn = useAppSelector(authSlice.selectors.isLoggedIn);
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);

  // Clears the queue when the person changes.
  useEffect(() => () => void queue.remove(() => true), [queue, isLoggedIn, isDemoMode]);
  useReasonEndsWithPage(queue);

  const notifications = notificationsOf(queue, queued);
  return (
    <NotificationContext value={notifications}>
      <TellReasonContext value={tellReason}>{children}</TellReasonContext>
      {[popupOf(queued), barOf(queued)].map(
        (notification) =>
          notification &&
          notification.kind !== 'ownDialog' && (
            <NotificationView
              key={notification.uuid}
              notification={notification}
              onClose={notifications.hideNotification}
            />
          ),
      )}
      <Raised />
    </NotificationContext>
  );
}
