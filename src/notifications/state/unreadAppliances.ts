import { createSelector } from '@reduxjs/toolkit';
import { notificationsSlice } from './notificationsSlice';

/** The MAC addresses of the appliances about which there are unread notifications. */
export const getUnreadAppliances = createSelector(
  [notificationsSlice.selectors.getNotificationsList],
  (entries) => new Set(entries.flatMap(({ readed, macAddress }) => (readed ? [] : (macAddress ?? [])))),
);
