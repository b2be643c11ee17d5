import type { AppState } from '@/app/core/AppState';
import { defineSlot } from '@/app/core/points';
import type { NotificationEntry } from '@/notifications/model/notificationRecords';
import type { Appliance } from '../model/Appliance';
import type { TankSubscription } from '../model/tankPass';

/** Data of other subsystems that the appliances need. They implement these functions. */
export const outsideSources = defineSlot({
  getNotificationsList: (_state: AppState): readonly NotificationEntry[] => noNotifications,
  /** Accessories that are paired with this phone. They are part of the list, although the cloud doesn't know them. */
  getAccessories: (_state: AppState): readonly Appliance[] => [],
  /** Of the detergent-tank pass, by serial number. */
  getDosivantSubscriptions: (_state: AppState): Readonly<Record<string, TankSubscription | undefined>> =>
    noSubscriptions,
});

// A constant reference, so that selectors cause no render.
const noNotifications: readonly NotificationEntry[] = [];
const noSubscriptions = {};
