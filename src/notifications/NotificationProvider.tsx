import { NavigationContainerRefContext } from '@react-navigation/native';
import { use, useEffect, useState, useSyncExternalStore, type ReactNode } from 'react';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { TellReasonContext } from '@/_shared/design-system/components/TellReasonContext';
import { authSlice } from '@/account/state/authSlice';
import { useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import { NotificationIds, type NotificationId } from './model/NotificationIds';
import { barOf, NotificationQueue, popupOf } from './NotificationQueue';
import { NotificationContext, notificationsOf } from './useNotification';

const NotificationView = lazyPart(
  'NotificationView',
  async () => (await import('./components/NotificationView')).NotificationView,
);

/** The database is loaded with the first popup. */
const isVisible = async (id: NotificationId) => {
  if (id === '') return true;
  const { NotificationRepository } = await import('./NotificationRepository');
  return NotificationRepository.isVisible(id);
};

const { DISABLED_REASON } = NotificationIds.GENERAL_ID;

/** The newest reason takes the place of the one before. */
const reasonTeller = (queue: NotificationQueue) => (text: string) => {
  const { closeNotificationsByTypeId, toastMessageV2 } = notificationsOf(queue, queue.getNotices());
  closeNotificationsByTypeId(DISABLED_REASON);
  toastMessageV2(DISABLED_REASON, { text, icon: { name: 'icon.cross.info' }, isVisible: true });
};

/** A reason belongs to its page, whether it's on screen or still waits behind another bar. */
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

/** Shows the notices that the components below it raise, above everything else. */
export function NotificationProvider({ children }: { children: ReactNode }) {
  const [queue] = useState(() => new NotificationQueue((id) => isVisible(id).catch(() => true)));
  const [tellReason] = useState(() => reasonTeller(queue));
  const notices = useSyncExternalStore(queue.subscribe, queue.getNotices);
  const isLoggedIn = useAppSelector(authSlice.selectors.isLoggedIn);
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);

  // What one person was told is nothing for the next.
  useEffect(() => () => queue.remove(() => true), [queue, isLoggedIn, isDemoMode]);
  useReasonEndsWithPage(queue);

  const notifications = notificationsOf(queue, notices);
  return (
    <NotificationContext value={notifications}>
      <TellReasonContext value={tellReason}>{children}</TellReasonContext>
      {[popupOf(notices), barOf(notices)].map(
        (notice) =>
          notice && <NotificationView key={notice.uuid} notice={notice} onClose={notifications.hideNotification} />,
      )}
    </NotificationContext>
  );
}
