import { dateOf, isoDay, nearDayText } from '@/app/core/dates';
import { timeZone } from '@/app/core/timeZone';
import { translate } from '@/app/core/translate';
import type { PetTask } from '@/services/model/records/PetTask';
import { getNextNotificationDateOnPostpone } from '../../model/petTaskDates';
import { movedDay, taskDays } from './taskDays';

/** The names of the service's own tasks are text keys; text that a person has typed isn't translated. */
export const taskTexts = ({ isDefault, taskName, description = '' }: Omit<PetTask, 'id'>) => ({
  name: isDefault ? translate(taskName) : taskName,
  description: isDefault && description ? translate(description) : description,
});

/** After its last reminder, a repeated task may be planned for a later day already. */
export const isPlannedOn = ({ nextNotificationDate }: PetTask, day: string) =>
  !!nextNotificationDate && isoDay(nextNotificationDate) === day;

/** A task can be marked as done on its day, or after its reminder. */
export const isDueOn = (task: PetTask, today: string) => !!task.notificationDate || isPlannedOn(task, today);

/**
 * The service marks a task by its id, which all its days share, and means its latest reminder. So a past day can only be
 * marked until the task is due again.
 */
export function isLatestDay(pastDay: string, task: PetTask, all: readonly PetTask[], today: string) {
  const isLater = ({ remindOnPreviousDay, timezone }: PetTask, moment?: string) => {
    const day = moment ? isoDay(moment) : '';
    const notYet = movedDay(today, remindOnPreviousDay ? 2 : 1);
    // In the task's time zone it may be the next day already.
    return day > pastDay && (day < notYet || (day === notYet && !!timezone && timezone !== timeZone()));
  };
  const isDueAgain = all.some(
    (each) => each.id === task.id && (isLater(each, each.notificationDate) || isLater(each, each.nextNotificationDate)),
  );
  if (isDueAgain) return false;
  // Either list may be older than the task's last day, or lack its date. A past day may be that of the reminder.
  const [planned] = taskDays(task, movedDay(pastDay, task.remindOnPreviousDay ? 2 : 1), 1);
  return !isLater(task, planned);
}

export const canPostpone = (task: PetTask) => !task.isDone && getNextNotificationDateOnPostpone(task) !== null;

/** Postponing a task by a day drops it once if the next day is one of its days anyway. */
export function isPlannedNextDay(task: PetTask): boolean {
  const next = movedDay(isoDay(task.nextNotificationDate ?? ''), 1);
  return [...(task.taskDates ?? []), ...taskDays(task, next, 1)].some((day) => isoDay(day) === next);
}

/** A repeated task may keep the day of its last notification. */
const nextDayOf = ({ notificationDate, nextNotificationDate }: PetTask) =>
  isoDay(nextNotificationDate ?? notificationDate ?? '');

/** "Today", "Tomorrow", "12 March". */
export const taskDayText = (day: string | undefined, today: string) =>
  day && isoDay(day) === movedDay(today, 1) ? translate('GLOBALS.GENERAL.TOMORROW') : nearDayText(dateOf(day), today);

export interface TaskDay {
  day: string;
  tasks: readonly PetTask[];
}

function byDay(tasks: readonly PetTask[], dayOf: (task: PetTask) => string): TaskDay[] {
  const days = new Map<string, PetTask[]>();
  for (const task of tasks) days.set(dayOf(task), [...(days.get(dayOf(task)) ?? []), task]);
  return [...days].map(([day, ofDay]) => ({ day, tasks: ofDay }));
}

/** Upcoming tasks, soonest first. The stored lists have the latest first. */
export const comingDays = (tasks: readonly PetTask[], today: string) =>
  byDay(tasks.filter((task) => nextDayOf(task) >= today).toReversed(), nextDayOf).map(({ day, tasks: ofDay }) => ({
    day,
    tasks: [...ofDay].sort((a, b) => (a.taskTime ?? '').localeCompare(b.taskTime ?? '')),
  }));

export const pastDays = (history: readonly PetTask[]) =>
  byDay(
    history.filter(({ notificationDate }) => notificationDate),
    ({ notificationDate = '' }) => isoDay(notificationDate),
  );
