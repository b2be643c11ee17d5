import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { refrigeratorSlice } from '../state/refrigeratorSlice';

/** What the refrigerators' finder needs of the store. */
export function useCoolNotification() {
  const dispatch = useAppDispatch();
  const heldFor = useAppSelector(refrigeratorSlice.selectors.getApplianceId);
  return {
    isWidgetRefFoodExpirationNotificationActive: useAppSelector(
      notificationsSlice.selectors.isWidgetRefFoodExpirationNotificationActive,
    ),
    /** The timer in the store may be that of another refrigerator. */
    setExpiredAssistedRecipeTimer(macAddress?: string) {
      if (macAddress === heldFor) dispatch(refrigeratorSlice.actions.setExpiredAssistedRecipeTimer());
    },
  };
}
