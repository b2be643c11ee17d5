export interface LocalNotification {
  title: string;
  message: string;
  /** For `cancel`, also after a restart. Replaces the scheduled notification with the same id. */
  id?: string;
  channelId?: string;
  /** Without it there's no sound on iOS. On Android the channel decides. */
  playSound?: boolean;
  /** When to show it; at once if it's missing. */
  date?: Date;
  /** Android shows other scheduled notifications minutes later, to save its battery. */
  isTimer?: boolean;
  /** Returned when the person opens the notification. */
  userInfo?: Record<string, unknown>;
}

/** Local notifications. Without the permission nothing is shown. */
export interface LocalNotifications {
  /** Android's settings list notifications by channel. */
  prepareChannel(channelId: string, channelName: string): Promise<void>;
  /** Resolves with the id for `cancel`. */
  show(notification: LocalNotification): Promise<string>;
  cancel(id: string): Promise<void>;
  /**
   * Schedules again what is still to come. Some Android phones drop it when the person swipes the app away, though it
   * stays in the list.
   */
  renew(): Promise<void>;
  /** Removes the notifications that are already shown. */
  removeAll(): Promise<void>;
  /** With 0, phones also remove all notifications that are shown. */
  setBadge(count: number): Promise<void>;
  /** Clears the badge, unless a notification is shown. */
  clearBadge(): Promise<void>;
}

/** A notification that the phone has received: a push message, or a local one. */
export interface ReceivedNotification {
  /** When the phone got it, in milliseconds. */
  date?: number;
  /** Only push messages have one. */
  messageType?: string;
  data?: Record<string, unknown>;
}

export interface ReceivedNotifications {
  /**
   * Calls back with notifications that arrive while the app is open, and with those that the person opens, including
   * the one that has launched the app. Returns the function to unsubscribe.
   */
  subscribe(listener: (notification: ReceivedNotification, wasOpened: boolean) => void): () => void;
}
