import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { isConnectedCellar } from '../model/cellarKinds';
import { WCError } from '../model/wineEnums';
import { getErrorToastMessage } from './getErrorToastMessage';
import { getWcErrorState } from './model/getWcErrorState';

/**
 * Why the active cellar can't be controlled, and a function that shows a toast with details. A list without an
 * appliance has no such problems.
 */
export function useCellarTrouble() {
  const { toastMessageV2 } = useNotification();
  const error = useAppSelector((state) => {
    const cellar = appliancesSlice.selectors.getActiveAppliance(state);
    return cellar && isConnectedCellar(cellar) ? getWcErrorState(cellar, true) : WCError.NONE;
  });
  const tell = () =>
    toastMessageV2(NotificationIds.GENERAL_ID.DISABLED_REASON, {
      text: error === WCError.ERROR ? translate('WC.BLOG.ERROR_POPUP_DESCRIPTION') : getErrorToastMessage(false, error),
      isVisible: true,
    });
  return { error, tell };
}
