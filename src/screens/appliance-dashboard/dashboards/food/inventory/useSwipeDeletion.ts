/*
 * Returns a function that asks before it deletes an item from one inventory. There are two ways to
 * a deletion: the primary button calls remove itself, and a popup that ends as 'hidden' makes the
 * function call it without a press. The function stays the same between renders and reaches the
 * notifications through a ref.
 */
import { useCallback, useEffect, useRef } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { NotificationTypes } from '@/notifications/model/NotificationRequest';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';
import { shownName } from '../model/shownName';
import { smartInventorySlice } from '../state/smartInventorySlice';

const QUESTION = NotificationIds.SMART_INVENTORY_ID.CONFIRM_REMOVE_ITEM;

/** Deletes an item after a confirmation, unless the person has switched that off. */
export function useSwipeDeletion(macAddress: string) {
  const dispatch = useAppDispatch();
  // In a ref, as these functions change with every notification, which would re-render all rows.
  const notifications = useNotification();
  const latest = useRef(notifications);
  // Has no dependency list on purpose: it runs after each render, so a swipe finds the latest
  // functions.
  useEffect(() => void (latest.current = notifications));

  return useCallback(
    async ({ id: itemId, name }: SmartInventoryItem) => {
      // While the question is already pushed, a further swipe does nothing, whichever item it is
      // for.
      if (latest.current.isAlreadyPushed(QUESTION)) return;
      const remove = () =>
        dispatch(smartInventorySlice.actions.deleteSmartInventoryItem({ macAddress, itemId, fromDetails: false }));
      const end = await latest.current.show({
        id: QUESTION,
        notificationTypes: NotificationTypes.ImmersivePopup,
        props: {
          title: translate('HUBS.WIDGET.SMART_INVENTORY_TEXT.POPUP_SWIPE_DELETE_TITLE', { name: shownName(name) }),
          description: translate('GLOBALS.GENERAL.ALL_DATA_LOST'),
          primaryButtonText: translate('AC.PROGRAM_SCHEDULE.POPUP_DELETE_CONFIRM'),
          secondaryButtonText: translate('GLOBALS.GENERAL.CANCEL'),
          isBgRed: true,
          dontShowPopupAgainCheckboxVisible: true,
          onPressPrimaryButton: remove,
        },
      });
      // Other endings need nothing here. Calling remove after a press of the primary button as
      // well would delete the item twice.
      if (end === 'hidden') remove();
    },
    [dispatch, macAddress],
  );
}
