import { Observable } from 'rxjs';
import { AVAILABLE_CHANNEL_ID, AVAILABLE_CHANNEL_NAME } from '@/app/frame/notifications/PushLocalNotificationService';
import { logger } from '@/app/core/logger';
import { Service } from '@/app/core/Service';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { receivedNotifications } from '@/platform/notifications/receivedNotifications';
import type { ReceivedNotification } from '@/platform/notifications/types';

export interface Incoming {
  notification: ReceivedNotification;
  /** The person has pressed it; else it came while the app was open. */
  wasOpened: boolean;
}

/** Whether the cloud has sent it. */
export const isRemoteMessage = (message: ReceivedNotification | null | undefined) =>
  message?.data !== undefined && message.messageType !== undefined;

/** The notifications that reach the phone for the person who is in. Nobody is asked for the permission here. */
export class NotificationService extends Service {
  readonly notifications$ = new Observable<Incoming>((subscriber) =>
    receivedNotifications.subscribe((notification, wasOpened) => subscriber.next({ notification, wasOpened })),
  );

  /** What the cloud sends goes by the product's channel, which has to be there before the first one comes. */
  async prepareChannel() {
    await localNotifications
      .prepareChannel(AVAILABLE_CHANNEL_ID.KUV, AVAILABLE_CHANNEL_NAME.KUV)
      .catch((error: unknown) => logger.warn('[notifications] no channel', error));
  }
}
