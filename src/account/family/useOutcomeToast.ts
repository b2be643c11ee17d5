import { translate } from '@/app/core/translate';
import type { NotificationId } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { outcomeToasts } from './model/outcomeToasts';

/** Says how something about the family has ended. The name is left out if it's about the person themselves. */
export function useOutcomeToast() {
  const { toastMessageV2 } = useNotification();
  return (id: NotificationId, name = '') => {
    const toast = outcomeToasts[id];
    if (!toast) return;
    const { textKey, variable, ownTextKey } = toast;
    const text = name || !ownTextKey ? translate(textKey, variable && { [variable]: name }) : translate(ownTextKey);
    toastMessageV2(id, { text, icon: { name: 'icon.cross.info' }, isVisible: true });
  };
}
