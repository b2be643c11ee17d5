import type { NoticeProps } from '@/notifications/model/notices';
import type { NotificationId } from '@/notifications/model/NotificationIds';

/** A popup that a dashboard raises by itself: once each time that it becomes due, and it goes when it no longer is. */
export interface DashboardPopup<Facts> {
  id: NotificationId;
  isDue: (facts: Facts) => boolean;
  /** Only the first time while the dashboard is open. */
  isOnce?: boolean;
  content: (facts: Facts) => NoticeProps['immersivePopup'];
}
