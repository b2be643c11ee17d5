import { personalValue } from '@/account/session/personalStorage';
import { PushLocalNotificationService } from '@/app/frame/notifications/PushLocalNotificationService';
import { storage } from '@/platform/storage/storage';

type Ids = readonly string[];

const own = personalValue<Ids>('infusionNotices');
/** The ids of the phone's scheduled notifications for kettles' timers, whoever they are for. */
const ALL = '@kuv/infusionNotices';

export const cancelNotices = (ids: Ids) =>
  Promise.all(ids.map(PushLocalNotificationService.getInstance().cancelNotification));

/** The phone still calls a person who was signed out, as the tea goes on steeping. */
export const keepNotices = (ids: Ids) => Promise.all([own.set(ids), storage.setItem(ALL, JSON.stringify(ids))]);

/** Nobody is called to the tea of the person before them. */
export async function cancelForeignNotices() {
  const all = JSON.parse((await storage.getItem(ALL)) ?? '[]') as Ids;
  const known = (await own.get()) ?? [];
  await cancelNotices(all.filter((id) => !known.includes(id)));
}
