/*
 * Sorts the entries of the history into groups by day for the list, and flattens such groups into
 * entries again.
 */
import { dateOf, isoDay } from '@/app/core/dates';
import type { NotificationEntry, NotificationGroup } from '../../model/notificationRecords';

/**
 * An unreadable date gives NaN, which would upset the sorting; as 0 it comes after all later
 * dates.
 */
const timeOf = ({ date }: NotificationEntry) => dateOf(date).getTime() || 0;

/** Newest first, whatever order the service has sent them in. */
export function byDay(entries: readonly NotificationEntry[]): NotificationGroup[] {
  const days = new Map<string, NotificationGroup>();
  for (const entry of [...entries].sort((one, other) => timeOf(other) - timeOf(one))) {
    const day = isoDay(timeOf(entry));
    // The day's first entry, its newest, gives the group its timestamp.
    const { timestamp = entry.date, data = [] } = days.get(day) ?? {};
    days.set(day, { timestamp, data: [...data, { data: entry }] });
  }
  // A Map keeps the order of insertion, so the newest day comes first.
  return [...days.values()];
}

export const entriesOf = (groups: readonly NotificationGroup[]) =>
  groups.flatMap((day) => day.data.map(({ data }) => data));
