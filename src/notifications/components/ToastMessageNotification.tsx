/*
 * Adapts a toast notification to `ToastView`, so that each way of closing it also reports its
 * `uuid`.
 */
import type { ToastMessageProps } from '../model/NotificationRequest';
import type { Closable } from './Closable';
import { ToastView } from './ToastView';

export function ToastMessageNotification({
  uuid = '',
  onClose,
  duration = 5000,
  closeAction,
  undoAction,
  onCloseWithTimeout,
  ...toast
}: ToastMessageProps & Closable) {
  // The notification is closed first, so a handler that shows another one finds this one already
  // gone.
  const close = (handler?: () => void) => {
    onClose?.(uuid);
    handler?.();
  };
  return (
    <ToastView
      {...toast}
      withTimeout
      timeout={duration}
      onClose={() => close(closeAction)}
      undoAction={undoAction && (() => close(undoAction))}
      onCloseWithTimeout={() => {
        // Runs before `onClose` and `closeAction`, which both follow a timeout too.
        onCloseWithTimeout?.();
        close(closeAction);
      }}
    />
  );
}
