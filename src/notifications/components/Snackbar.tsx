/*
 * Shows a short message at the foot of the window, with an optional icon and action, until it is
 * closed or its time is up.
 */
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Icon } from '@/_shared/design-system/components/icon/Icon';
import type { ToastMessageV2Props } from '../model/NotificationRequest';
import { NoticeBar } from './NoticeBar';
import { NoticeFoot } from './NoticeFoot';

interface SnackbarProps extends Omit<ToastMessageV2Props, 'closeAction'> {
  /** Called after it was closed, also by its timeout. */
  onClose: () => void;
}

export function Snackbar({ isVisible = true, text, icon, timeout = 5000, action, onClose }: SnackbarProps) {
  const { snackbar } = useDesignSystem().componentTkn;
  if (!isVisible) return null;
  // `onClose` runs before the action's own `onPress`, so the snackbar is already reported closed
  // when the action starts. An icon's own `color` wins over the snackbar's, as it is spread later.
  return (
    <NoticeFoot>
      <NoticeBar
        text={text}
        icon={icon && <Icon.Monochrome color={snackbar.kuv_comp_snackbar_foreground} {...icon} />}
        action={action && { ...action, onPress: () => (onClose(), action.onPress()) }}
        onClose={onClose}
        timeout={timeout}
        onTimeout={onClose}
      />
    </NoticeFoot>
  );
}
