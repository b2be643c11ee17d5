import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { refrigeratorSlice } from '../state/refrigeratorSlice';

/** Connects the refrigerators' notification finder to the store. */
export function useCoolNotification() {
  const dispatch = useAppDispatch();
  const heldFor = useAppSelector(refrigeratorSlice.selectors.getApplianceId);
  return {
    isWidgetRefFoodExpirationNotificationActive: useAppSelector(
      notificationsSlice.selectors.isWidgetRefFoodExpirationNotificationActive,
    ),
    /** The stored timer may belong to another refrigerator. */
    setExpiredAssistedRecipeTimer(macAddress?: string) {
      if (macAddress === heldFor) dispatch(refrigeratorSlice.actions.setExpiredAssistedRecipeTimer());
    },
  };
}
