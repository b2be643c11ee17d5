import { useEffect } from 'react';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useCoreNotification } from '@/notifications/useCoreNotification';
import { useNotification } from '@/notifications/useNotification';

/** Toasts that any code can show by setting a flag in the store. */
const toasts = [
  {
    flag: 'showDemoToast',
    takeDown: 'setShowToast',
    id: NotificationIds.GENERAL.FEATURE_NOT_AVAILABLE,
    text: 'GLOBALS.GENERAL.FEATURE_NOT_AVAILABLE',
  },
  {
    flag: 'isFunctionNotAvailableVisible',
    takeDown: 'setFunctionNotAvailable',
    id: NotificationIds.GENERAL_ID.FUNCTIONALITY_NOT_AVAILABLE_TOAST,
    text: 'APP.FUNCTION_NOT_AVAILABLE',
  },
  {
    flag: 'showOtaUpdateCompletedNotification',
    takeDown: 'hiddenOtaUpdateCompletedNotification',
    id: NotificationIds.GENERAL_ID.OTA_UPDATE_COMPLETED,
    text: 'NOTICES.UPDATE_COMPLETED',
  },
] as const;

export function useFlaggedToasts() {
  const core = useCoreNotification();
  const notification = useNotification();

  useEffect(() => {
    const toast = toasts.find(({ flag }) => core[flag]);
    if (!toast) return;
    // The flag is a request: resetting it lets the same toast be shown again, but never twice at a time.
    core[toast.takeDown]();
    if (notification.isAlreadyPushed(toast.id)) return;
    notification.toastMessageV2(toast.id, { text: translate(toast.text), icon: { name: 'icon.cross.info' } });
  }, [core, notification]);
}
