import type { NoticeProps } from '@/notifications/model/notices';
import type { NotificationId } from '@/notifications/model/NotificationIds';

/** Functions for popups and toasts, passed to a thunk by the component that dispatches it. */
export type Notices = {
  [Kind in 'immersivePopup' | 'toastMessage']: (id: NotificationId, props: NoticeProps[Kind]) => void;
};
