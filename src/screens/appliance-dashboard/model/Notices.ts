import type { NoticeProps } from '@/notifications/model/notices';
import type { NotificationId } from '@/notifications/model/NotificationIds';

/** What a thunk needs to ask or to tell. The component that dispatches it hands it over. */
export type Notices = {
  [Kind in 'immersivePopup' | 'toastMessage']: (id: NotificationId, props: NoticeProps[Kind]) => void;
};
