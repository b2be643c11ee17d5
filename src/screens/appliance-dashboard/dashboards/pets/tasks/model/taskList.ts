import { isoDay } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { getNextNotificationDateOnPostpone } from '@/screens/home/pets/model/petTaskDates';
import type { PetTask } from '@/services/model/records/PetTask';

/** The service's own tasks are named by text keys; what a person typed is shown as it is. */
export const taskTexts = ({ isDefault, taskName, description = '' }: Omit<PetTask, 'id'>) => ({
  name: isDefault ? translate(taskName) : taskName,
  description: isDefault && description ? translate(description) : description,
});

/** A task is ticked off on its own day, or once it has been told. */
export const isDueOn = ({ notificationDate, nextNotificationDate }: PetTask, today: string) =>
  !!notificationDate || (!!nextNotificationDate && isoDay(nextNotificationDate) === today);

export const canPostpone = (task: PetTask) =>
  !task.isDone && !task.notificationDate && getNextNotificationDateOnPostpone(task) !== null;

const dayOf = ({ notificationDate, nextNotificationDate }: PetTask) =>
  isoDay(notificationDate ?? nextNotificationDate ?? '');

export interface TaskDay {
  day: string;
  tasks: readonly PetTask[];
}

function byDay(tasks: readonly PetTask[]): TaskDay[] {
  const days = new Map<string, PetTask[]>();
  for (const task of tasks) days.set(dayOf(task), [...(days.get(dayOf(task)) ?? []), task]);
  return [...days].map(([day, ofDay]) => ({ day, tasks: ofDay }));
}

/** The stored lists have the latest first. What is ahead begins with the soonest. */
export const comingDays = (tasks: readonly PetTask[], today: string) =>
  byDay(tasks.filter((task) => dayOf(task) >= today).toReversed()).map(({ day, tasks: ofDay }) => ({
    day,
    tasks: [...ofDay].sort((a, b) => (a.taskTime ?? '').localeCompare(b.taskTime ?? '')),
  }));

export const pastDays = (history: readonly PetTask[]) =>
  byDay(history.filter(({ notificationDate }) => notificationDate));
