import type { ReceivedNotification, ReceivedNotifications } from './types';

type Listener = Parameters<ReceivedNotifications['subscribe']>[0];
const listeners = new Set<Listener>();

/** Tells of one of the page's own that was pressed. A server's would need a worker that outlives the page. */
export const notificationOpened = (notification: ReceivedNotification) =>
  listeners.forEach((listener) => listener(notification, true));

export const receivedNotifications: ReceivedNotifications = {
  subscribe(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
