/*
 * Shows notifications through the browser, at once or after a timer of the page. Timers are kept
 * by identifier so that they can be cancelled, and what has been shown is kept so that it can be
 * closed later. Some methods call others through `this`, so they have to be called on the object.
 */
import { notificationOpened } from './receivedNotifications.web';
import type { LocalNotification, LocalNotifications } from './types';

/** The longest delay that `setTimeout` accepts. */
const MAX_WAIT_MS = 2 ** 31 - 1;

const waiting = new Map<string, ReturnType<typeof setTimeout>>();
const shown = new Set<Notification>();

function display({ title, message, userInfo }: LocalNotification) {
  if (typeof Notification === 'undefined' || Notification.permission !== 'granted') return;
  try {
    const notification = new Notification(title, { body: message, data: userInfo });
    notification.onclick = () => {
      window.focus();
      notification.close();
      notificationOpened({ data: userInfo });
    };
    shown.add(notification);
  } catch {
    // Browsers on phones only allow notifications from a service worker.
  }
}

/** Scheduled notifications are only shown while the page is open. */
export const localNotifications: LocalNotifications = {
  async prepareChannel() {},
  async show(notification) {
    const { id = crypto.randomUUID() } = notification;
    // The same identifier replaces what is waiting. Otherwise the earlier timer would still fire,
    // with nothing left to cancel it by.
    await this.cancel(id);
    // Without a date this is 0 minus the current time, so negative, which means at once. A delay
    // above the limit, about 24.8 days, sets no timer: `setTimeout` would overflow and fire
    // immediately.
    const delay = (notification.date?.getTime() ?? 0) - Date.now();
    if (delay <= 0) display(notification);
    else if (delay < MAX_WAIT_MS) waiting.set(id, setTimeout(display, delay, notification));
    return id;
  },
  async cancel(id) {
    clearTimeout(waiting.get(id));
    waiting.delete(id);
  },
  async renew() {},
  async removeAll() {
    for (const notification of shown) notification.close();
    shown.clear();
  },
  async setBadge(count) {
    // Where the browser has no badges, the optional call skips the `catch` as well.
    await navigator.setAppBadge?.(count).catch(() => undefined);
  },
  clearBadge() {
    return this.setBadge(0);
  },
};
