import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import type { Appliance } from '../model/Appliance';

const washing = ['WM', 'TD', 'WD', 'DW', 'LC'];
const units = ['WM', 'TD'] as const;

/** Asks for the notification settings of the laundry appliances and dishwashers whose settings aren't there yet. */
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
