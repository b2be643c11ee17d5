import { cloudDateOf, minutesOfTime, timeOfDay, timeText, weekdayName, weekdayOf } from '@/app/core/dates';
import { getTranslatedText, translate } from '@/app/core/translate';
import type { PurifierRoom } from '@/services/model/records/purifier';

export const LONGEST_ROOM_NAME = 18;

export interface DayAndHour {
  /** Monday is 0. */
  day: number;
  time: string;
}

/** The next date with that weekday and time, in the phone's time zone. */
export function nextReminderDate({ day, time }: DayAndHour, now = new Date()): Date {
  const inDays = (days: number) => {
    const date = new Date(now);
    date.setDate(now.getDate() + days);
    date.setHours(0, minutesOfTime(time));
    return date;
  };
  const daysAhead = (day - weekdayOf(now) + 7) % 7;
  return inDays(daysAhead) > now ? inDays(daysAhead) : inDays(daysAhead + 7);
}

export function dayAndHourOf({ date }: PurifierRoom): DayAndHour | undefined {
  const next = cloudDateOf(date);
  return Number.isNaN(next.getTime()) ? undefined : { day: weekdayOf(next), time: timeOfDay(next) };
}

export const dayAndHourText = ({ day, time }: DayAndHour) =>
  translate('AP.Q_BREVIA.WEEKLY_AT', { day: weekdayName(day), time: timeText(time) });

/** Names that a person has typed are never treated as text keys. */
export const roomTitle = ({ name, editable }: PurifierRoom) => (editable ? name : getTranslatedText(name));

/** The request body for a room. Fields that aren't changed keep their values. */
export const reminderOf = ({ id, name, active, date = new Date().toISOString() }: PurifierRoom) => ({
  id,
  roomName: name,
  active,
  date,
});

/** Enables a room's reminder for the next such weekday and time. */
export const reminderAt = (room: PurifierRoom, when: DayAndHour) => ({
  ...reminderOf(room),
  active: true,
  date: nextReminderDate(when).toISOString(),
});
