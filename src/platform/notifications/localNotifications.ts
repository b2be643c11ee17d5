import * as Notifications from 'expo-notifications';
import { IS_IOS } from '../platformFlags';
import type { LocalNotifications } from './types';

/** What Android tells of a scheduled notification. The library only declares what an iPhone tells. */
interface AndroidTrigger {
  value: number;
  channelId?: string;
  delivery?: Notifications.NotificationDelivery;
}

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
  async renew() {
    if (IS_IOS) return;
    for (const { identifier, content, trigger } of await Notifications.getAllScheduledNotificationsAsync()) {
      const { title, body, data, sound } = content;
      const { value: date, channelId, delivery } = trigger as unknown as AndroidTrigger;
      // One that is due may still ring late. To schedule it again would cancel it.
      if (date <= Date.now()) continue;
      await Notifications.scheduleNotificationAsync({
        identifier,
        content: { title, body, data, sound: !!sound },
        trigger: { type: Notifications.SchedulableTriggerInputTypes.DATE, date, channelId, delivery },
      });
    }
  },
  removeAll: () => Notifications.dismissAllNotificationsAsync(),
  async setBadge(count) {
    await Notifications.setBadgeCountAsync(count);
  },
  async clearBadge() {
    const shown = await Notifications.getPresentedNotificationsAsync();
    if (shown.length === 0) await Notifications.setBadgeCountAsync(0);
  },
};
