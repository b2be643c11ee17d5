/*
 * Opens the warranty popup and connects its answers. Accepting leads to the page for the purchase
 * date, the optional second button saves a reminder, and the close button and backdrop just
 * dismiss it. The handlers share one wrapper, which tidies up before it carries out the answer.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ImmersivePopupProps } from '@/notifications/model/ImmersivePopupProps';
import { NotificationIds, type NotificationId } from '@/notifications/model/NotificationIds';
import type { Assets } from '@/services/configuration/model/Configuration';
import { removeWarrantyReminder, saveRemindAfter24Hours } from './warrantyReminder';

interface WarrantyOffer {
  assets: Assets | undefined;
  notification: { immersivePopup: (id: NotificationId, props: ImmersivePopupProps) => void };
  showRemindButton: boolean;
  /**
   * For callers that track the popup's visibility themselves; `useWarrantyOffer` leaves it out.
   */
  setVisible?: (isVisible: boolean) => void;
  activeAppliance: Pick<Appliance, 'applianceTypeName' | 'macAddress' | 'purchaseDate'>;
}

function editPurchaseDate({ applianceTypeName, macAddress, purchaseDate }: WarrantyOffer['activeAppliance']) {
  NavigationService.navigate('MyReceiptsEditDate', {
    applianceType: applianceTypeName,
    macAddress,
    purchaseDate,
    arrowBack: true,
    titleHeader: translate('PURCHASE_DATE.PAGE_TITLE'),
    warrantyFlow: true,
  });
}

/** Offers a longer warranty in return for the date of purchase. Every answer clears a pending reminder. */
export function showWarrantyPopup({
  assets,
  notification,
  showRemindButton,
  setVisible,
  activeAppliance,
}: WarrantyOffer) {
  // Returns a handler, so nothing happens until the press. The reminder must be removed before
  // `act` runs: in the reverse order, "remind me later" would save the present time and then have
  // it cleared. The removal isn't awaited, but it catches its own errors.
  const closeAnd = (act?: () => unknown) => () => {
    void removeWarrantyReminder();
    setVisible?.(false);
    act?.();
  };
  // `useWarrantyOffer` looks for this same id to avoid opening a second popup.
  notification.immersivePopup(NotificationIds.SDA_ID.WARRANTY_MODAL, {
    imageUri: getAssetByKey('GENERAL.WARRANTY', assets)?.assetPath,
    title: translate('EXTENDED_WARRANTY.MODAL.TITLE'),
    description: translate('EXTENDED_WARRANTY.MODAL.DESCRIPTION'),
    primaryButtonText: translate('GLOBALS.GENERAL.ADD_IT_NOW'),
    secondaryButtonText: showRemindButton ? translate('GLOBALS.GENERAL.REMIND_ME_LATER') : undefined,
    noSecondaryButton: !showRemindButton,
    isCloseButtonVisible: true,
    onPressPrimaryButton: closeAnd(() => editPurchaseDate(activeAppliance)),
    onPressSecondaryButton: closeAnd(saveRemindAfter24Hours),
    onPressCloseButton: closeAnd(),
    onBackdropPress: closeAnd(),
  });
}
