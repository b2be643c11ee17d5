import { Observable } from 'rxjs';
import { AVAILABLE_CHANNEL_ID, AVAILABLE_CHANNEL_NAME } from '@/app/frame/notifications/PushLocalNotificationService';
import { logger } from '@/app/core/logger';
import { Service } from '@/app/core/Service';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { receivedNotifications } from '@/platform/notifications/receivedNotifications';
import type { ReceivedNotification } from '@/platform/notifications/types';

export interface Incoming {
  notification: ReceivedNotification;
  /** True when the person has pressed it, false when it arrived while the app was open. */
  wasOpened: boolean;
}

/** Whether the cloud has sent it. */
export const isRemoteMessage = (message: ReceivedNotification | null | undefined) =>
  message?.data !== undefined && message.messageType !== undefined;

/** The push messages and local notifications for the signed-in person. It never requests the permission. */
export class NotificationService extends Service {
  readonly notifications$ = new Observable<Incoming>((subscriber) =>
    receivedNotifications.subscribe((notification, wasOpened) => subscriber.next({ notification, wasOpened })),
  );

  /** Creates the channel of push messages, which has to exist before the first one arrives. */
  async prepareChannel() {
    await localNotifications
      .prepareChannel(AVAILABLE_CHANNEL_ID.KUV, AVAILABLE_CHANNEL_NAME.KUV)
      .catch((error: unknown) => logger.warn('[notifications] no channel', error));
  }
}
