/*
 * Declares what notifications add to the app: state, epics, home rows, a part of the main view and
 * a screen. The slices and epics listed directly are imported with this module, while the logic,
 * the rows and the components are behind dynamic imports.
 */
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { mainViewSlots } from '@/session/delayed/slots';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { mqttEventReceived } from '@/appliances/live/state/mqttSlice';
import { homeModules } from '@/appliances/modules/modulePoints';
import { checkNotificationsEpics } from './checkNotificationsEpics';
import { popupEpics } from './popupEpics';
import { modalsSlice } from './state/modalsSlice';
import { popupsSlice } from './state/popupsSlice';

const NotificationCommon = lazyPart(
  'NotificationCommon',
  async () => (await import('./manager/components/NotificationCommon')).NotificationCommon,
);

export const notifications: Subsystem = {
  name: 'notifications',
  slices: [modalsSlice, popupsSlice],
  epics: [...popupEpics, ...checkNotificationsEpics],
  logic: {
    slices: ['notifications'],
    on: [sessionSlice.actions.homeShown, mqttEventReceived],
    // This part owns the notifications slice and is tied to two actions, the home being shown and
    // an MQTT event, so its code isn't imported up front.
    load: async () => (await import('./logic')).logic,
  },
  brings: [
    homeModules.with({ load: async () => (await import('./homeRows')).homeRows }),
    mainViewSlots.with({ NotificationCommon }),
  ],
  screens: {
    [Screen.Notifications]: { load: async () => (await import('./centre/NotificationsScreen')).NotificationsScreen },
  },
};
