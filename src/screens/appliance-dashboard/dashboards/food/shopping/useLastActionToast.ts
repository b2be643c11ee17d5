import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { shoppingListsSlice } from '../state/shoppingListsSlice';
import { toastType } from './model/toastType';

const { actions, selectors } = shoppingListsSlice;
const TOAST = NotificationIds.SMART_INVENTORY_ID.SHOPPING_LIST_ACTION;

/** These are told before the cloud has answered, so they take back no failure. */
const ticks = new Set<toastType>([toastType.ITEM_CHECKED, toastType.ITEM_RESTORED]);
/** These come by the dozen, and mustn't stand in the way of the next one. */
const brief = new Set<toastType>([toastType.ITEM_ADDED, ...ticks]);

/** The screen that is in sight tells what was done last to a list, in the place of what it told before. */
export function useLastActionToast() {
  const dispatch = useAppDispatch();
  const { toastMessageV2, closeNotificationsByTypeId } = useNotification();
  const lastAction = useAppSelector(selectors.getLastAction);
  const isFocused = useIsFocused();

  const tell = useEffectEvent((action: toastType) => {
    dispatch(actions.storeLastActions(null));
    closeNotificationsByTypeId(TOAST);
    if (!ticks.has(action)) closeNotificationsByTypeId(NotificationIds.GENERAL_ID.SOMETHING_WENT_WRONG);
    const text = translate(`REF.SHOPPING_LIST.TOAST.${action}`);
    toastMessageV2(TOAST, { text, timeout: brief.has(action) ? 1200 : 3000 });
  });
  useEffect(() => {
    if (lastAction && isFocused) tell(lastAction);
  }, [lastAction, isFocused]);
}
