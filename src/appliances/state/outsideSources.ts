import type { AppState } from '@/app/core/AppState';
import { defineSlot } from '@/app/core/points';
import type { NotificationEntry } from '@/notifications/model/notificationRecords';
import type { Appliance } from '../model/Appliance';
import type { TankSubscription } from '../model/tankPass';

/** What the appliances need to know of other subsystems, which fill these in. */
export const outsideSources = defineSlot({
  getNotificationsList: (_state: AppState): readonly NotificationEntry[] => noNotifications,
  /** What is paired with this phone, and stands in the list although the cloud doesn't name it. */
  getAccessories: (_state: AppState): readonly Appliance[] => [],
  /** Of the detergent-tank pass, by serial number. */
  getDosivantSubscriptions: (_state: AppState): Readonly<Record<string, TankSubscription | undefined>> =>
    noSubscriptions,
});

// The same objects each time, so that nothing is drawn anew.
const noNotifications: readonly NotificationEntry[] = [];
const noSubscriptions = {};
