/*
 * Reads the notification settings and the unread count for the appliance that is open, unit
 * included.
 */
import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { isAbout } from '../model/isAbout';
import { notificationsSlice } from './notificationsSlice';

const { getActiveAppliance } = appliancesSlice.selectors;
const { getNotificationsList, getSettingsOf } = notificationsSlice.selectors;

/** The settings of the open appliance, once they have come. @public */
export function notificationsSettings(state: AppState) {
  const appliance = getActiveAppliance(state);
  return appliance && getSettingsOf(state, appliance.macAddress, appliance.unitName);
}

/**
 * An entry counts if it is unread and isAbout ties it to the open appliance. With none open the
 * result is 0, even if unread entries exist.
 */
export function countUnreadNotifications(state: AppState) {
  const appliance = getActiveAppliance(state);
  return appliance
    ? getNotificationsList(state).filter((entry) => !entry.readed && isAbout(entry, appliance)).length
    : 0;
}
