import type { NotificationProps } from '@/notifications/model/NotificationRequest';
import type { NotificationId } from '@/notifications/model/NotificationIds';

/** Functions for popups and toasts, passed to a thunk by the component that dispatches it. */
export type Notify = {
  [Kind in 'immersivePopup' | 'toastMessage']: (id: NotificationId, props: NotificationProps[Kind]) => void;
};
