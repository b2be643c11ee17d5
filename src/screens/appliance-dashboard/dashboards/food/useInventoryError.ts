import { useIsFocused } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useWhen } from '@/app/core/useWhen';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { smartInventorySlice } from './state/smartInventorySlice';

const { actions, selectors } = smartInventorySlice;

/** Shows an error toast once when a request about food has failed. Only the focused screen shows it. */
export function useInventoryError() {
  const dispatch = useAppDispatch();
  const { toastMessageV2, closeNotificationsByTypeId } = useNotification();
  const failure = useAppSelector(selectors.getGenericErrorInventory);
  const isFocused = useIsFocused();

  useWhen(isFocused && failure, () => {
    dispatch(actions.setGenericErrorInventory(false));
    // Toasts are queued: a success toast from before would be taken for the result of this request.
    closeNotificationsByTypeId(NotificationIds.SMART_INVENTORY_ID.SHOPPING_LIST_ACTION);
    const text = translate(failure === 'unconfirmed' ? 'BLOCKS.DRAFT.UNCONFIRMED_DESCRIPTION' : 'REF.INVENTORY.FAILED');
    toastMessageV2(NotificationIds.GENERAL_ID.SOMETHING_WENT_WRONG, { text });
  });
}
