import type { AppState } from '@/app/core/AppState';
import { demoSlice } from '@/appliances/state/demoSlice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import type { TimerOwner } from '../model/DrinkTimer';

/** Whether the phone may show a notification at a timer's end. The open app always shows a popup. */
export function mayCall(state: AppState, { activeApplianceId, isWidget }: TimerOwner) {
  const settings = notificationsSlice.selectors.allNotificationsSettings(state)[activeApplianceId];
  // As in the settings, where a missing value is shown as on.
  const isWanted = settings?.advancedDrinkAssistant !== false && !settings?.dndOptions;
  return isWanted || isWidget || demoSlice.selectors.getIsDemoMode(state);
}
