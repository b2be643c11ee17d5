import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { notificationsSlice } from './notificationsSlice';

const { getNotificationsList } = notificationsSlice.selectors;

/** Stands for the notifications that no appliance's card tells of, such as that somebody wants to join the family. */
export const NO_APPLIANCE = '';

/** The MAC addresses of the appliances about which there are unread notifications, and `NO_APPLIANCE` for those about none. */
export const getUnreadAppliances = createSelector(
  [getNotificationsList],
  (entries) => new Set(entries.flatMap(({ readed, macAddress = NO_APPLIANCE }) => (readed ? [] : macAddress))),
);

export const countUnread = (state: AppState) => getNotificationsList(state).filter(({ readed }) => !readed).length;
