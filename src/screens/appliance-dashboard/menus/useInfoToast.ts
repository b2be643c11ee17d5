import { translate } from '@/app/core/translate';
import type { NotificationId } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';

/** Says why a press has done nothing, once however often it's repeated. Takes the key of a text. */
export function useInfoToast() {
  const notification = useNotification();
  return (id: NotificationId, text: string) => {
    if (!notification.isAlreadyPushed(id))
      notification.toastMessageV2(id, { text: translate(text), icon: { name: 'icon.cross.info' } });
  };
}
