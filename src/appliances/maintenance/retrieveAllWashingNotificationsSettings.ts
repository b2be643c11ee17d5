/*
 * Builds the actions that request missing notification settings and returns them in one flat list;
 * nothing happens until the caller dispatches them.
 */
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import type { Appliance } from '../model/Appliance';

const washing = ['WM', 'TD', 'WD', 'DW', 'LC'];
/**
 * An LC needs one request for each of these units. If a DW and an LC have no settings yet, the
 * result has three actions, two of them with the same MAC address.
 */
const units = ['WM', 'TD'] as const;

/** Requests the notification settings of laundry appliances and dishwashers that aren't loaded yet. */
export const retrieveAllWashingNotificationsSettings = (
  appliances: readonly Appliance[],
  settings: Readonly<Record<string, unknown>>,
) =>
  appliances
    .filter(({ macAddress, applianceTypeName }) => washing.includes(applianceTypeName) && !settings[macAddress])
    .flatMap(({ macAddress, applianceTypeName }) =>
      applianceTypeName === 'LC'
        ? units.map((variant) =>
            notificationsSlice.actions.retrieveNotificationSettings({ macAddress, applianceTypeName, variant }),
          )
        : notificationsSlice.actions.retrieveNotificationSettings({ macAddress, applianceTypeName }),
    );
