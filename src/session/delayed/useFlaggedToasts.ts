/*
 * Watches the flags that other code sets in the store and turns the first one found into a toast.
 * An effect looks up the flagged entry in a fixed table, calls that entry's reset method, and then
 * pushes the toast with its translated text. Which toast comes is decided by the table alone,
 * except that the demo toast also gets a sign-up button and the update toast names an appliance.
 */
import { useEffect } from 'react';
import { useThunkAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getStore } from '@/app/core/storeHandle';
import { signUpFromDemo } from '@/appliances/demo/stopDemoMode';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useCoreNotification } from '@/notifications/useCoreNotification';
import { useNotification } from '@/notifications/useNotification';

const { getAppliance } = appliancesSlice.selectors;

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
  const dispatch = useThunkAppDispatch();

  useEffect(() => {
    // With two flags set, the order of the table decides. The other one gets its turn when the
    // reset below has changed `core` and the effect runs again.
    const toast = toasts.find(({ flag }) => core[flag]);
    if (!toast) return;
    // The flag is a request: resetting it lets the same toast be shown again. The queue takes it once at a time.
    core[toast.takeDown]();
    const signUp = { label: translate('CIAM.SIGN_IN.SIGN_UP'), onPress: () => void dispatch(signUpFromDemo()) };
    // This flag carries the key of the updated appliance, not just true. The store is read at this
    // moment instead of through a selector, so a later change to the appliance doesn't run the
    // effect again.
    const updated = getAppliance(getStore().getState(), core.showOtaUpdateCompletedNotification || '');
    notification.toastMessageV2(toast.id, {
      text: translate(toast.text, { name: getApplianceLabel(updated) }),
      icon: { name: 'icon.cross.info' },
      action: toast.flag === 'showDemoToast' ? signUp : undefined,
    });
  }, [core, notification, dispatch]);
}
