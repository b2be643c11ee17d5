export interface LocalNotification {
  title: string;
  message: string;
  channelId?: string;
  /** iOS is silent without it. On Android the channel decides. */
  playSound?: boolean;
  /** Shown then, else at once. */
  date?: Date;
  /** Comes back when the person opens the notification. */
  userInfo?: Record<string, unknown>;
}

/** Notifications that the app itself gives the person. Without the permission for them nothing is shown. */
export interface LocalNotifications {
  /** Android's settings list notifications by channel. */
  prepareChannel(channelId: string, channelName: string): Promise<void>;
  /** Gives the id by which it can be taken back. */
  show(notification: LocalNotification): Promise<string>;
  cancel(id: string): Promise<void>;
  /** Removes those that the person has been given. */
  removeAll(): Promise<void>;
  setBadge(count: number): Promise<void>;
}

/** One that has reached the phone: from the cloud, or from the app itself. */
export interface ReceivedNotification {
  /** Only those from the cloud have one. */
  messageType?: string;
  data?: Record<string, unknown>;
}

export interface ReceivedNotifications {
  /**
   * Calls back with what comes while the app is open, and with what the person opens, also if that has launched the
   * app. The answer ends it.
   */
  subscribe(listener: (notification: ReceivedNotification, wasOpened: boolean) => void): () => void;
}
