import { deviceValue, personalValue } from '@/account/session/personalStorage';
import {
  PushLocalNotificationService,
  type NotificationChannel,
} from '@/app/frame/notifications/PushLocalNotificationService';
import type { LocalNotification } from '@/platform/notifications/types';

type Ids = readonly string[];

/** The ids of the phone's scheduled notifications for timers: those of this person, and those of everybody. */
const own = personalValue<Ids>('timerNotices');
const all = deviceValue<Ids>('@kuv/timerNotices');

function keep(edit: (ids?: Ids) => Ids) {
  void own.change(edit);
  void all.change(edit);
}

/** The phone calls at a timer's end, also after a sign-out. Resolves with the id for `cancelTimerNotices`. */
export async function scheduleTimerNotice(notice: LocalNotification & { date: Date }, channel?: NotificationChannel) {
  const service = PushLocalNotificationService.getInstance();
  await service.startService(channel);
  const id = await service.sendTimer(notice);
  if (id !== undefined) keep((ids = []) => [...ids, id]);
  return id;
}

export async function cancelTimerNotices(gone: Ids) {
  if (gone.length === 0) return;
  await Promise.all(gone.map(PushLocalNotificationService.getInstance().cancelNotification));
  keep((ids = []) => ids.filter((id) => !gone.includes(id)));
}

export const cancelOwnNotices = async () => cancelTimerNotices((await own.get()) ?? []);

export async function cancelForeignNotices() {
  const [known = [], scheduled = []] = await Promise.all([own.get(), all.get()]);
  await cancelTimerNotices(scheduled.filter((id) => !known.includes(id)));
}
