import { createEmitter } from '@/app/core/createEmitter';
import type { ReceivedNotification, ReceivedNotifications } from './types';

const received = createEmitter<Parameters<Parameters<ReceivedNotifications['subscribe']>[0]>>();

/** Reports a press on one of the page's own notifications. Push messages would need a service worker. */
export const notificationOpened = (notification: ReceivedNotification) => received.emit(notification, true);

export const receivedNotifications: ReceivedNotifications = { subscribe: received.subscribe };
