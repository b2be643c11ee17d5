import { isoDay } from '@/app/core/dates';
import type { PetTask } from '@/services/model/records/PetTask';

const SHOWN = 5;

/** The tasks in the future, soonest first. The stored list has the latest first. */
export const comingTasks = (tasks: readonly PetTask[], today: string) =>
  tasks
    .filter(({ isDone, nextNotificationDate: day }) => !isDone && !!day && isoDay(day) >= today)
    .toReversed()
    .slice(0, SHOWN);
