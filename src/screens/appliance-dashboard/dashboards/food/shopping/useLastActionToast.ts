import { useIsFocused } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useWhen } from '@/app/core/useWhen';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { shoppingListsSlice } from '../state/shoppingListsSlice';
import { toastType } from './model/toastType';

const { actions, selectors } = shoppingListsSlice;
const TOAST = NotificationIds.SMART_INVENTORY_ID.SHOPPING_LIST_ACTION;

/** These are shown before the response, so they must not close an error toast. */
const ticks = new Set<toastType>([toastType.ITEM_CHECKED, toastType.ITEM_RESTORED]);
/** These can be frequent, so they are shown briefly. */
const brief = new Set<toastType>([toastType.ITEM_ADDED, ...ticks]);

/**
 * Shows a toast about the last change of a shopping list, replacing the previous one. Only the focused screen shows it.
 */
export function useLastActionToast() {
  const dispatch = useAppDispatch();
  const { toastMessageV2, closeNotificationsByTypeId } = useNotification();
  const lastAction = useAppSelector(selectors.getLastAction);
  const isFocused = useIsFocused();

  useWhen(isFocused && lastAction, (action) => {
    dispatch(actions.storeLastActions(null));
    closeNotificationsByTypeId(TOAST);
    if (!ticks.has(action)) closeNotificationsByTypeId(NotificationIds.GENERAL_ID.SOMETHING_WENT_WRONG);
    const text = translate(`REF.SHOPPING_LIST.TOAST.${action}`);
    toastMessageV2(TOAST, { text, timeout: brief.has(action) ? 1200 : 3000 });
  });
}
