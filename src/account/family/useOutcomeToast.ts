import { translate } from '@/app/core/translate';
import type { NotificationId } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { outcomeToasts } from './model/outcomeToasts';

/** Says how something about the family has ended. */
export function useOutcomeToast() {
  const { toastMessageV2 } = useNotification();
  return (id: NotificationId, name = '') => {
    const toast = outcomeToasts[id];
    if (!toast) return;
    const text = translate(toast.textKey, toast.variable && { [toast.variable]: name });
    toastMessageV2(id, { text, icon: { name: 'icon.cross.info' }, isVisible: true });
  };
}
