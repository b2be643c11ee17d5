import type { AppState } from '@/app/core/AppState';
import type { NotificationEntry } from '@/notifications/model/notificationRecords';

export interface TankSubscription {
  isSuspended?: boolean;
}

/** What the main card shows of other subsystems. They fill these in. */
export const mainCardSources = {
  getNotificationsList: (_state: AppState): readonly NotificationEntry[] => noNotifications,
  /** Of the detergent-tank pass, by serial number. */
  getDosivantSubscriptions: (_state: AppState): Readonly<Record<string, TankSubscription | undefined>> =>
    noSubscriptions,
};

// The same objects each time, so that nothing is drawn anew.
const noNotifications: readonly NotificationEntry[] = [];
const noSubscriptions = {};
