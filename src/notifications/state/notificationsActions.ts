import { createAction } from '@reduxjs/toolkit';

export interface NotificationSettingsRequest {
  macAddress: string;
  applianceTypeName: string;
  /** The unit of a laundry centre. */
  variant?: 'WM' | 'TD';
}

/** What the notification centre is given and asked for. Its slice takes these over when it comes. */
export const storeServiceCommunications = createAction<readonly unknown[]>(
  'notifications/STORE_SERVICE_COMMUNICATIONS',
);
export const retrieveNotificationSettings = createAction<NotificationSettingsRequest>(
  'notifications/RETRIEVE_NOTIFICATION_SETTINGS',
);
export const retrieveNotifications = createAction<{ id?: string; noLoader?: boolean } | undefined>(
  'notifications/RETRIEVE_NOTIFICATIONS',
);
