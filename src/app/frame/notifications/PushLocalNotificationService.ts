import { firstValueFrom } from 'rxjs';
import { logger } from '@/app/core/logger';
import { Service } from '@/app/core/Service';
import { PermissionsService } from '@/app/frame/permissions/PermissionsService';
import { localNotifications } from '@/platform/notifications/localNotifications';
import type { LocalNotification } from '@/platform/notifications/types';

/** Under these the phone's settings list the app's notifications. */
export const AVAILABLE_CHANNEL_ID = { KUV: 'kuv', SMART_DRINKING_REF: 'kuv-drinks' } as const;
export const AVAILABLE_CHANNEL_NAME = { KUV: 'Kuv', SMART_DRINKING_REF: 'Drinks' } as const;

export interface NotificationChannel {
  channelId: string;
  channelName: string;
}

const KUV: NotificationChannel = { channelId: AVAILABLE_CHANNEL_ID.KUV, channelName: AVAILABLE_CHANNEL_NAME.KUV };

/** The notifications that the app itself gives. A failure is logged: nobody waits for one. */
export class PushLocalNotificationService extends Service {
  static override readonly outlivesSession = true;
  private channel = KUV;

  /** Makes ready for notifications, for which the person is asked once. Those that name no channel go by this one. */
  async startService(channel = KUV, _isStarted = true) {
    this.channel = channel;
    await this.logged(localNotifications.prepareChannel(channel.channelId, channel.channelName));
    await this.logged(firstValueFrom(PermissionsService.getInstance().checkOrRequestOnce('notifications')));
  }

  sendPushLocalNotification = (notification: LocalNotification) =>
    this.logged(localNotifications.show({ channelId: this.channel.channelId, ...notification }));
  /** At its date. */
  sendPushLocalNotificationScheduled = (notification: LocalNotification & { date: Date }) =>
    this.sendPushLocalNotification(notification);
  /** Takes back one that hasn't been shown yet. */
  cancelNotification = (id: string) => this.logged(localNotifications.cancel(id));
  setBadgeNumber = (count: number) => this.logged(localNotifications.setBadge(count));
  /** Removes those that the person has been given. */
  removeNotifications = () => this.logged(localNotifications.removeAll());

  private async logged<T>(work: Promise<T>): Promise<T | undefined> {
    try {
      return await work;
    } catch (error) {
      logger.warn('[notifications] the phone has refused', error);
      return undefined;
    }
  }
}
