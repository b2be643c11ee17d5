/*
 * Gives a handler that shows the message for a feature that isn't available yet.
 */
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useInfoToast } from '../../menus/useInfoToast';

export function useComingSoon() {
  const toast = useInfoToast();
  return () => toast(NotificationIds.GENERAL.FEATURE_NOT_AVAILABLE, 'ATW.DASHBOARD.COMING_SOON_TITLE');
}
