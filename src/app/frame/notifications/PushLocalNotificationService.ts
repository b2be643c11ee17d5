import { filter, firstValueFrom } from 'rxjs';
import { logger } from '@/app/core/logger';
import { Service } from '@/app/core/Service';
import { getTranslatedText } from '@/app/core/translate';
import { PermissionsService } from '@/app/frame/permissions/PermissionsService';
import { localNotifications } from '@/platform/notifications/localNotifications';
import type { LocalNotification } from '@/platform/notifications/types';

/** The notification channels that the phone's settings list for the app. */
export const AVAILABLE_CHANNEL_ID = { KUV: 'kuv', SMART_DRINKING_REF: 'kuv-drinks' } as const;
export const AVAILABLE_CHANNEL_NAME = { KUV: 'Kuv', SMART_DRINKING_REF: 'Drinks' } as const;

export interface NotificationChannel {
  channelId: string;
  channelName: string;
}

const KUV: NotificationChannel = { channelId: AVAILABLE_CHANNEL_ID.KUV, channelName: AVAILABLE_CHANNEL_NAME.KUV };

/** Local notifications. Failures are only logged, since no caller awaits them. */
export class PushLocalNotificationService extends Service {
  static override readonly outlivesSession = true;

  /** Asks for the permission (once) and creates the channel. */
  async startService(channel = KUV, _isStarted = true) {
    await this.logged(localNotifications.prepareChannel(channel.channelId, getTranslatedText(channel.channelName)));
    await this.logged(firstValueFrom(PermissionsService.getInstance().checkOrRequestOnce('notifications')));
  }

  sendPushLocalNotification = (notification: LocalNotification) =>
    this.logged(localNotifications.show({ channelId: KUV.channelId, ...notification }));
  /** Shows a notification at its date. */
  sendPushLocalNotificationScheduled = (notification: LocalNotification & { date: Date }) =>
    this.sendPushLocalNotification(notification);
  /** The end of a timer. The first one leads to the page of Android's settings that permits to be on time. */
  async sendTimer(notification: LocalNotification & { date: Date }) {
    const timer = { ...notification, isTimer: true };
    const id = await this.sendPushLocalNotification(timer);
    void this.logged(this.beOnTime({ ...timer, id }));
    return id;
  }
  /** Cancels a notification that hasn't been shown yet. */
  cancelNotification = (id: string) => this.logged(localNotifications.cancel(id));
  /** Schedules again what the phone may have dropped with the app. */
  renewNotifications = () => this.logged(localNotifications.renew());
  setBadgeNumber = (count: number) => this.logged(localNotifications.setBadge(count));
  /** Clears the number on the app's icon, unless a notification is shown. */
  clearBadge = () => this.logged(localNotifications.clearBadge());
  /** Removes the notifications that are already shown. */
  removeNotifications = () => this.logged(localNotifications.removeAll());

  /**
   * Android doesn't make a timer exact that was set before the permission, so it's set once more. One that is already due
   * may still ring late; setting it again would cancel it.
   */
  private async beOnTime(timer: LocalNotification & { date: Date }) {
    const service = PermissionsService.getInstance();
    if (!(await this.mayNotify())) return;
    if (!(await firstValueFrom(service.mayBeAsked('exactAlarms')))) return;
    const answer = await firstValueFrom(service.requestPatiently('exactAlarms'));
    if (timer.id && answer === 'granted' && timer.date.getTime() > Date.now())
      await this.sendPushLocalNotification(timer);
  }

  /** Who refuses notifications hears no timer, on time or not. The question may still be open. */
  private async mayNotify() {
    const service = PermissionsService.getInstance();
    const answers = service.answered$.pipe(filter(({ permission }) => permission === 'notifications'));
    const answer = firstValueFrom(answers, { defaultValue: undefined });
    if ((await firstValueFrom(service.checkOnly('notifications'))) === 'granted') return true;
    return (await firstValueFrom(service.mayBeAsked('notifications'))) && (await answer)?.status === 'granted';
  }

  private async logged<T>(work: Promise<T>): Promise<T | undefined> {
    try {
      return await work;
    } catch (error) {
      logger.warn('[notifications] the phone has refused', error);
      return undefined;
    }
  }
}
