import * as Notifications from 'expo-notifications';
import type { ReceivedNotification, ReceivedNotifications } from './types';

/**
 * For notifications that arrive while the app is open. Without it the phone shows them all, but the app shows push
 * messages itself.
 */
const showOwnOnly: Notifications.NotificationHandler = {
  async handleNotification({ request: { trigger } }) {
    const isOwn = !(trigger && 'type' in trigger && trigger.type === 'push');
    return { shouldShowBanner: isOwn, shouldShowList: isOwn, shouldPlaySound: isOwn, shouldSetBadge: false };
  },
};

function read({ date, request: { content, trigger } }: Notifications.Notification): ReceivedNotification {
  if (!trigger || !('type' in trigger) || trigger.type !== 'push') return { date, data: content.data };
  // On iOS `data` is only the payload's key "body"; "aps" is the system's own part.
  const { aps: _aps, ...payload } = ('payload' in trigger && trigger.payload) || {};
  return { date, messageType: 'push', data: content.data ?? payload };
}

export const receivedNotifications: ReceivedNotifications = {
  subscribe(listener) {
    Notifications.setNotificationHandler(showOwnOnly);
    let last = '';
    // The notification that has launched the app may be reported by both calls.
    const open = ({ notification }: Notifications.NotificationResponse) => {
      // A message that replaces another one has its identifier.
      const opened = `${notification.request.identifier} ${notification.date}`;
      if (opened === last) return;
      last = opened;
      Notifications.clearLastNotificationResponse();
      listener(read(notification), true);
    };
    const subscriptions = [
      Notifications.addNotificationReceivedListener((notification) => listener(read(notification), false)),
      Notifications.addNotificationResponseReceivedListener(open),
    ];
    const launched = Notifications.getLastNotificationResponse();
    if (launched) open(launched);
    return () => subscriptions.forEach((subscription) => subscription.remove());
  },
};
