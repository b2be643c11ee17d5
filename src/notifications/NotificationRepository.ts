import { Notification, type NotificationRow } from './Notification';

/** The row of a notice; null when it has none or can't be read. */
const readOneByUUID = (uuid: string): Promise<NotificationRow | null> =>
  Notification.readOne({ uuid }).catch(() => null);

/** The notices that the person has hidden permanently. If the storage fails, notices are shown. */
export const NotificationRepository = {
  readOneByUUID,
  isVisible: async (uuid: string) => !(await readOneByUUID(uuid))?.dontShowAgain,
  create: async (choice: { uuid: string; dontShowAgain: boolean }) => (await Notification.insert(choice)) ?? null,
};
