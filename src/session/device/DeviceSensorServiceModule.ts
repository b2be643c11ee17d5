import { addDays } from 'date-fns/addDays';
import { addHours } from 'date-fns/addHours';
import { isAfter } from 'date-fns/isAfter';
import { addMinutes } from 'date-fns/addMinutes';
import { setMinutes } from 'date-fns/setMinutes';
import { startOfDay } from 'date-fns/startOfDay';
import { minutesOfTime } from '@/app/core/dates';
import { Service } from '@/app/core/Service';
import { PushLocalNotificationService } from '@/app/frame/notifications/PushLocalNotificationService';
import { accelerometer } from '@/platform/sensors/accelerometer';
import type { Acceleration } from '@/platform/sensors/types';

const READING_MS = 1000;
/** Of the earth's gravity, between two readings: a phone that is picked up, not one on a bedside table. */
const PICKED_UP = 0.3;

/** The phone keeps the notification while the app isn't running. */
const laterIdOf = (macAddress: string) => `night-wash-${macAddress}`;

const distance = (a: Acceleration, b: Acceleration) => Math.hypot(a.x - b.x, a.y - b.y, a.z - b.z);

/**
 * Reminds the person of the cycle that waits for the morning, when they first pick up the phone after getting up. A
 * phone that has put the app to sleep by then reminds them an hour later by itself.
 */
export class DeviceSensorServiceModule extends Service {
  private macAddress = '';
  private wakeUp = new Date();
  private message = '';
  private leave?: () => void;

  /** For the first morning after the cycle's start, which is so many minutes ahead. The time is "HH:mm". */
  initialize(macAddress: string, wakeUpTime: string, message: string, startsIn = 0) {
    const start = addMinutes(new Date(), startsIn);
    const today = setMinutes(startOfDay(start), minutesOfTime(wakeUpTime));
    this.macAddress = macAddress;
    this.wakeUp = isAfter(today, start) ? today : addDays(today, 1);
    this.message = message;
  }

  async startListening() {
    this.stopWatching();
    const notices = PushLocalNotificationService.getInstance();
    await notices.startService();
    const notice = { title: 'Kuv', message: this.message };
    const id = laterIdOf(this.macAddress);
    await notices.sendPushLocalNotificationScheduled({ ...notice, id, date: addHours(this.wakeUp, 1) });
    let last: Acceleration | undefined;
    this.leave = accelerometer.subscribe((reading) => {
      const isPickedUp = last && distance(last, reading) > PICKED_UP;
      last = reading;
      if (!isPickedUp || new Date() < this.wakeUp) return;
      void this.stopReminding(this.macAddress);
      void notices.sendPushLocalNotification(notice);
    }, READING_MS);
  }

  /** The cycle of another appliance may still be waiting. */
  async stopReminding(macAddress: string) {
    if (macAddress === this.macAddress) this.stopWatching();
    await PushLocalNotificationService.getInstance().cancelNotification(laterIdOf(macAddress));
  }

  private stopWatching() {
    this.leave?.();
    this.leave = undefined;
  }

  protected override onDestroy() {
    void this.stopReminding(this.macAddress);
  }
}
