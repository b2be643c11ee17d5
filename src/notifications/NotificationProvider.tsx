import { useEffect, useState, useSyncExternalStore, type ReactNode } from 'react';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { authSlice } from '@/account/state/authSlice';
import { useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { NotificationId } from './model/NotificationIds';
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

/** Shows the notices that the components below it raise, above everything else. */
export function NotificationProvider({ children }: { children: ReactNode }) {
  const [queue] = useState(() => new NotificationQueue((id) => isVisible(id).catch(() => true)));
  const notices = useSyncExternalStore(queue.subscribe, queue.getNotices);
  const isLoggedIn = useAppSelector(authSlice.selectors.isLoggedIn);
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);

  // What one person was told is nothing for the next.
  useEffect(() => () => queue.remove(() => true), [queue, isLoggedIn, isDemoMode]);

  const notifications = notificationsOf(queue, notices);
  return (
    <NotificationContext value={notifications}>
      {children}
      {[popupOf(notices), barOf(notices)].map(
        (notice) =>
          notice && <NotificationView key={notice.uuid} notice={notice} onClose={notifications.hideNotification} />,
      )}
    </NotificationContext>
  );
}
