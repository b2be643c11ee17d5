import { useAppSelector } from '@/app/core/hooks';
import { hasUnreadNotifications } from './state/activeNotifications';

/** Whether the open appliance has told something that isn't read yet. */
export const useHasNotifications = () => useAppSelector(hasUnreadNotifications);
