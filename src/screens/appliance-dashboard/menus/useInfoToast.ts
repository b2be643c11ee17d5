import { translate } from '@/app/core/translate';
import { useNotification } from '@/notifications/useNotification';
import type { MenuFacts } from './model/ApplianceMenu';

/** Shows a toast that explains why a press has no effect. Repeated presses show it only once. Takes a text key. */
export function useInfoToast(): MenuFacts['toast'] {
  const notification = useNotification();
  return (id, text, icon = 'info-circle') => {
    if (!notification.isAlreadyPushed(id)) notification.toastMessage(id, { message: translate(text), icon });
  };
}
