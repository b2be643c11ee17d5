/*
 * Puts a question between the wish to delete a receipt and the action that does it. The returned
 * function only opens the popup; the dispatch waits for its primary button, and an epic listening
 * for that action then makes the request.
 */
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';

/** Asks before an appliance's receipt is deleted in the cloud. */
export function useDeleteReceipt(macAddress: string, key: string | undefined) {
  const dispatch = useAppDispatch();
  const { immersivePopup } = useNotification();
  return () =>
    immersivePopup(NotificationIds.SDA_ID.DELETE_RECEIPT_IMMERSIVE, {
      isBgRed: true,
      title: translate('CVC.RECEIPTS.DELETE_RECEIPT_ALERT_TITLE'),
      description: translate('CVC.RECEIPTS.DELETE_RECEIPT_ALERT_DESCRIPTION'),
      isCloseButtonVisible: true,
      secondaryButtonText: translate('CVC.RECEIPTS.KEEP_RECEIPT'),
      primaryButtonText: translate('CVC.RECEIPTS.DELETE_RECEIPT'),
      onPressPrimaryButton: () => {
        // Without a key the cloud can't be told which file is meant, so nothing is dispatched.
        if (key) dispatch(widgetsSlice.actions.deleteVirtualWalletFile({ macAddress, key }));
      },
    });
}
