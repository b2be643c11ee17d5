import { timeOfDay } from '@/app/core/dates';

/** When somebody wants to be reminded of a favourite. */
export interface Reminder {
  id?: string;
  /** Monday is 0. */
  days: readonly number[] | null;
  /** Of the month, from 0. */
  weekN: readonly number[] | null;
  months: readonly number[] | null;
  /** UTC. */
  hours: number;
  minutes: number;
  /** Weekly, monthly, yearly. */
  frequency?: 0 | 1 | 2;
  /** Minutes, UTC less local time, when it was saved. */
  timezoneOffset: number;
}

/** Every week on these days at this time of day, "HH:mm". */
export function weeklyReminder(days: readonly number[], time: string, now = new Date()): Reminder {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  const at = new Date(now);
  at.setHours(hours, minutes, 0, 0);
  return {
    days: days.length > 0 ? days : null,
    weekN: null,
    months: null,
    hours: at.getUTCHours(),
    minutes: at.getUTCMinutes(),
    frequency: 0,
    timezoneOffset: now.getTimezoneOffset(),
  };
}

/** The reminder's time of day where the phone is now: "07:05". */
export function localTimeOf({ hours, minutes }: Pick<Reminder, 'hours' | 'minutes'>, now = new Date()): string {
  const at = new Date(now);
  at.setUTCHours(hours, minutes, 0, 0);
  return timeOfDay(at);
}
