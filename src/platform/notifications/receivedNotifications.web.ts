import type { ReceivedNotification, ReceivedNotifications } from './types';

type Listener = Parameters<ReceivedNotifications['subscribe']>[0];
const listeners = new Set<Listener>();

/** Reports a press on one of the page's own notifications. Push messages would need a service worker. */
export const notificationOpened = (notification: ReceivedNotification) =>
  listeners.forEach((listener) => listener(notification, true));

export const receivedNotifications: ReceivedNotifications = {
  subscribe(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
