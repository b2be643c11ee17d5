import type { PetTask } from '@/services/model/records/PetTask';

/** A date without a time is midnight on the device. */
const dateOf = (text = '') => new Date(text.includes('T') ? text : `${text}T00:00`);

/** The service dates a task by its reminder, which may come on the day before. */
export function onItsOwnDay(task: PetTask): PetTask {
  const date = dateOf(task.nextNotificationDate);
  if (!task.remindOnPreviousDay || Number.isNaN(date.getTime())) return task;
  const nextDay = new Date(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate() + 1));
  return { ...task, nextNotificationDate: nextDay.toISOString().slice(0, 10) };
}

export function latestFirst(tasks: readonly PetTask[], field: 'nextNotificationDate' | 'notificationDate') {
  const secondsOf = (task: PetTask) => Math.floor(dateOf(task[field]).getTime() / 1000) || 0;
  return [...tasks].sort((a, b) => secondsOf(b) - secondsOf(a));
}
