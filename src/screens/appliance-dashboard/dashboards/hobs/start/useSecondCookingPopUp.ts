import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { isSecondCooking } from '../model/runningCommands';
import { getCookings, getHob, getLastCommandSent } from '../state/hobFacts';

/**
 * Some hobs accept only one program from the app at a time. While one is running, a popup is shown and `proceed` isn't
 * called.
 */
export function useSecondCookingPopUp() {
  const { immersivePopup } = useNotification();
  const isRefused = useAppSelector((state) =>
    isSecondCooking(getHob(state).series, getCookings(state), getLastCommandSent(state)),
  );

  function getSecondCookingPopUp(proceed: () => void) {
    if (!isRefused) return proceed();
    immersivePopup(NotificationIds.COOK_ID.CANT_START_SECOND_COOKING, {
      title: translate('IH.NOTIFICATIONS_LIST.CANT_START_SECOND_COOKING_TITLE'),
      description: translate('IH.NOTIFICATIONS_LIST.CANT_START_SECOND_COOKING_SUBTITLE'),
      primaryButtonText: translate('GLOBALS.GENERAL.GOT_IT'),
      noSecondaryButton: true,
    });
  }
  return { getSecondCookingPopUp };
}
