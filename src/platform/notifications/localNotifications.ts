import * as Notifications from 'expo-notifications';
import type { LocalNotifications } from './types';

export const localNotifications: LocalNotifications = {
  async prepareChannel(channelId, name) {
    await Notifications.setNotificationChannelAsync(channelId, {
      name,
      // A banner and vibration, as on an iPhone. Android takes both only once; from then on they are the person's.
      importance: Notifications.AndroidImportance.HIGH,
      enableVibrate: true,
    });
  },
  show({ id, title, message, channelId, date, isTimer, userInfo, playSound }) {
    const atOnce = channelId ? { channelId } : null;
    const delivery = isTimer ? 'alarmClock' : undefined;
    return Notifications.scheduleNotificationAsync({
      identifier: id,
      content: { title, body: message, data: userInfo, ...(playSound && { sound: true }) },
      trigger: date ? { type: Notifications.SchedulableTriggerInputTypes.DATE, date, channelId, delivery } : atOnce,
    });
  },
  cancel: (id) => Notifications.cancelScheduledNotificationAsync(id),
  removeAll: () => Notifications.dismissAllNotificationsAsync(),
  async setBadge(count) {
    await Notifications.setBadgeCountAsync(count);
  },
  async clearBadge() {
    const shown = await Notifications.getPresentedNotificationsAsync();
    if (shown.length === 0) await Notifications.setBadgeCountAsync(0);
  },
};
