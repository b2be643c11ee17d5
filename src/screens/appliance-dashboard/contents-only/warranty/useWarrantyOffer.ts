import { useAppSelector } from '@/app/core/hooks';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { configSlice } from '@/services/configuration/state/configSlice';
import { showWarrantyPopup } from './showWarrantyPopup';

/** Offers the open appliance's extended warranty, unless the offer is on screen already. */
export function useWarrantyOffer() {
  const assets = useAppSelector(configSlice.selectors.getAssets);
  const activeAppliance = useApplianceRecord();
  const notification = useNotification();
  // Not offered if the date of purchase is known, as there is no reminder then.
  const showRemindButton = !activeAppliance?.purchaseDate;
  return () => {
    if (activeAppliance && !notification.isAlreadyPushed(NotificationIds.SDA_ID.WARRANTY_MODAL))
      showWarrantyPopup({ assets, notification, activeAppliance, showRemindButton });
  };
}
