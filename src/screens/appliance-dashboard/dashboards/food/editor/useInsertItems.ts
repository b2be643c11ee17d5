/*
 * Stores new items and then opens a popup that leads to another item or to the inventory. `insert`
 * hands the request to `submit` together with `onInserted`, which opens the popup. Leaving is
 * handled by the popup's callbacks, so the caller supplies only the items and `onAddAnother`.
 */
import { useChange } from '@/_shared/blocks/change/useChange';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';
import { smartInventorySlice } from '../state/smartInventorySlice';
import { goToInventory } from './goToInventory';

const { actions } = smartInventorySlice;
const POPUP = NotificationIds.SMART_INVENTORY_ID.ITEMS_ADDED_TO_INVENTORY;
/** Time for the popup to close. */
const LEAVE_AFTER_MS = 200;

/** Stores new items. After the response it asks whether to add more. */
export function useInsertItems(macAddress: string, onAddAnother: () => void) {
  const dispatch = useAppDispatch();
  const { immersivePopup, isAlreadyPushed } = useNotification();

  const { submit, isSaving, isSaved } = useChange();

  function onInserted() {
    dispatch(actions.showSmartInventoryAddItemAlert(false));
    if (isAlreadyPushed(POPUP)) return;
    immersivePopup(POPUP, {
      title: translate('HUBS.WIDGET.SMART_INVENTORY_TEXT.NEW_ADD_ITEM_MODAL_TEXT'),
      description: translate('HUBS.WIDGET.SMART_INVENTORY_TEXT.NEW_ADD_ITEM_MODAL_DESCRIPTION'),
      imageUri: 'GROCERIES',
      primaryButtonText: translate('GLOBALS.GENERAL.ADD_NEW_ITEM'),
      onPressPrimaryButton: onAddAnother,
      ignoreCompleteOnPrimaryPress: true,
      secondaryButtonText: translate('GLOBALS.GENERAL.GO_TO_INVENTORY'),
      onPressSecondaryButton() {
        dispatch(actions.resetTmpItem());
        // Requested before leaving, so the reading doesn't have to wait for the delay below.
        dispatch(actions.retrieveSmartInventoryItems({ macAddress }));
        setTimeout(() => goToInventory(macAddress), LEAVE_AFTER_MS);
      },
      // Goes to the inventory as well, which is why `ignoreCompleteOnPrimaryPress` is set: a
      // person who wants to add another item must not end up there.
      completeImmersivePopup: () => goToInventory(macAddress),
    });
  }

  // Includes a pending request of an earlier page: its scanned items are still listed, and would be stored twice.
  const isInserting = useLoader('retrieveSmartInventoryLoading') || isSaving;

  return {
    insert(items: readonly SmartInventoryItem[]) {
      // A call during a request is dropped, not queued. The caller has to keep its items and can
      // use `isInserting` to block the button.
      if (!isInserting) submit(actions.multipleInsertSmartInventoryItems({ macAddress, items }), onInserted);
    },
    isInserting,
    isInserted: isSaved,
  };
}
