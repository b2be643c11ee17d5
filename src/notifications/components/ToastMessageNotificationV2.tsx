import type { SnackbarNotice } from '../model/notices';
import type { Closable } from './Closable';
import { Snackbar } from './Snackbar';

export function ToastMessageNotificationV2({
  uuid = '',
  onClose,
  closeAction,
  ...snackbar
}: SnackbarNotice & Closable) {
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
