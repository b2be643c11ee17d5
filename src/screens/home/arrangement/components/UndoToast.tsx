import { ToastView } from '@/notifications/components/ToastView';

interface UndoToastProps {
  message: string;
  onUndo: () => void;
  /** Called when the toast was closed or has timed out. */
  onGone: () => void;
}

export const UndoToast = ({ message, onUndo, onGone }: UndoToastProps) => (
  <ToastView
    message={message}
    undoAction={onUndo}
    withTimeout
    timeout={5000}
    onClose={onGone}
    onCloseWithTimeout={onGone}
  />
);
