import { useAppSelector } from '@/app/core/hooks';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';

/** What the refrigerators' finder needs of the store. */
export const useCoolNotification = () => ({
  isWidgetRefFoodExpirationNotificationActive: useAppSelector(
    notificationsSlice.selectors.isWidgetRefFoodExpirationNotificationActive,
  ),
});
