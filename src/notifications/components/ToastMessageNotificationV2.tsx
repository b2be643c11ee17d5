/*
 * Shows a notification as a snackbar, reporting its `uuid` as closed before `closeAction` runs,
 * also after a timeout.
 */
import type { ToastMessageV2Props } from '../model/NotificationRequest';
import type { Closable } from './Closable';
import { Snackbar } from './Snackbar';

export function ToastMessageNotificationV2({
  uuid = '',
  onClose,
  closeAction,
  ...snackbar
}: ToastMessageV2Props & Closable) {
  return (
    <Snackbar
      {...snackbar}
      onClose={() => {
        onClose?.(uuid);
        closeAction?.();
      }}
    />
  );
}
