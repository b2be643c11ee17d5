import { dateOf, isoDay } from '@/app/core/dates';
import { clockAt } from '@/app/core/timeZone';
import type { PetTask } from '@/services/model/records/PetTask';

/** The same time of the device's clock, a day later. */
function dayAfter(text: string | undefined) {
  const date = dateOf(text);
  date.setDate(date.getDate() + 1);
  return Number.isNaN(date.getTime()) ? undefined : date;
}

/** The service uses the reminder's date for the task, which may be the day before. This corrects it. */
export function onItsOwnDay(task: PetTask): PetTask {
  const day = task.remindOnPreviousDay && dayAfter(task.nextNotificationDate);
  return day ? { ...task, nextNotificationDate: isoDay(day) } : task;
}

export function latestFirst(tasks: readonly PetTask[], field: 'nextNotificationDate' | 'notificationDate') {
  const secondsOf = (task: PetTask) => Math.floor(dateOf(task[field]).getTime() / 1000) || 0;
  return [...tasks].sort((a, b) => secondsOf(b) - secondsOf(a));
}

/** The instant at which the local time in the time zone equals the device's local time at `date`. */
function sameClockIn(timeZone: string | undefined, date: Date) {
  const wanted = clockAt(date.getTime());
  const corrected = (instant: number) => instant + wanted - clockAt(instant, timeZone);
  try {
    // Applied twice, as the first correction may cross a change to or from daylight saving time.
    return new Date(corrected(corrected(date.getTime())));
  } catch {
    // The device doesn't know the zone.
    return date;
  }
}

type Dated = Pick<PetTask, 'nextNotificationDate' | 'timezone' | 'endsAt'>;

/** The due date after postponing a task by a day; null if that is after its end. */
export function getNextNotificationDateOnPostpone({ nextNotificationDate, timezone, endsAt }: Dated): string | null {
  const next = dayAfter(nextNotificationDate);
  if (!next) return null;
  const due = sameClockIn(timezone, next);
  return endsAt && isoDay(due) > isoDay(endsAt) ? null : due.toISOString();
}

/** Sets the new date for the task's next two dates, until the list is reloaded. */
export function postponed(task: PetTask): PetTask {
  const due = getNextNotificationDateOnPostpone(task);
  if (due === null) return task;
  const day = isoDay(due);
  const taskDates = task.taskDates?.length ? [day, ...task.taskDates.slice(2)] : task.taskDates;
  return { ...task, taskDates, nextNotificationDate: day };
}
