import type { Notice } from '@/notifications/model/Notice';
import { noticeActionTypes } from '@/notifications/model/NotificationAction';

/** A postponed check-up stays on the maintenance page. */
export const checkUpDue = (macAddress: string): Notice => ({
  type: 'CHECK_UP_DUE',
  title: 'NOTICES.CHECK_UP.TITLE',
  message: 'NOTICES.CHECK_UP.MESSAGE',
  confirmLabel: 'NOTICES.CHECK_UP.CONFIRM',
  confirmAction: {
    type: 'REDUX_ACTION',
    actionName: noticeActionTypes.START_NOTIFICATION_CHECKUP,
    actionData: { applianceId: macAddress },
  },
  cancelLabel: 'GLOBALS.GENERAL.WILL_DO_LATER',
  cancelAction: {
    type: 'REDUX_ACTION',
    actionName: 'maintenance/SET_CHECKUP_REQUIRED',
    actionData: { macAddress, value: true },
  },
});
