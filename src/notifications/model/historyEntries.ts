import { timeOf } from '@/app/core/timeOf';
import { isRecord } from '@/services/model/shape';
import type { NotificationEntry } from './notificationRecords';
import { soundFields } from './readNotice';

/** ISO 8601 with its time zone, whatever form the service has. */
function isoDate(date: unknown) {
  const at = timeOf(date as string);
  return Number.isNaN(at) ? String(date) : new Date(at).toISOString();
}

/** An entry's content may lie in `data`. Without an id the service knows the entry by its date, in the service's form. */
function soundEntry(entry: object): NotificationEntry {
  const { data, ...frame } = entry as Record<string, unknown>;
  const fields: Record<string, unknown> = isRecord(data) ? { ...frame, ...data } : frame;
  const { type, date = frame.date, readed } = fields;
  return {
    id: String(date),
    title: '',
    message: '',
    ...soundFields(fields),
    type: typeof type === 'string' ? type : undefined,
    date: isoDate(date),
    readed: !!readed,
  };
}

/** Leaves out entries without a text, which would be empty rows. */
export const soundEntries = (history: readonly object[]) =>
  history.map(soundEntry).filter(({ title, message }) => title || message);
