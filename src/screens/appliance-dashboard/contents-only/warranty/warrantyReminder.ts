import { personalValue } from '@/account/session/personalStorage';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { checkIfPass24Hours } from '@/app/frame/utils/model/times';

/** When the person asked to be reminded. Storage errors are ignored: they only affect when the offer reappears. */
const reminder = personalValue<number>(AsyncStorageKeys.WARRANTY_REMINDER_24H);

export const removeWarrantyReminder = () => reminder.set(undefined).catch(() => {});
export const saveRemindAfter24Hours = () => reminder.set(Date.now()).catch(() => {});

export async function isWarrantyReminderDue() {
  const askedAt = await reminder.get().catch(() => undefined);
  return askedAt !== undefined && checkIfPass24Hours(askedAt, 24);
}
