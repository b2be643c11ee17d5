import { translate } from '@/app/core/translate';
import { useNotification } from '@/notifications/useNotification';
import type { MenuFacts } from './model/ApplianceMenu';

/** Says why a press has done nothing, once however often it's repeated. Takes the key of a text. */
export function useInfoToast(): MenuFacts['toast'] {
  const notification = useNotification();
  return (id, text, icon = 'info-circle') => {
    if (!notification.isAlreadyPushed(id)) notification.toastMessage(id, { message: translate(text), icon });
  };
}
