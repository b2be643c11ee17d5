import type { NotificationProps } from '@/notifications/model/NotificationRequest';
import type { NotificationId } from '@/notifications/model/NotificationIds';

/** A popup that a dashboard opens automatically each time `isDue` becomes true, and closes when it becomes false. */
export interface DashboardPopup<Facts> {
  id: NotificationId;
  isDue: (facts: Facts) => boolean;
  /** Only the first time while the dashboard is open. */
  isOnce?: boolean;
  content: (facts: Facts) => NotificationProps['immersivePopup'];
}
