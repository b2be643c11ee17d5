import { minutesOfTime, timeOfMinutes, twoDigits } from '@/app/core/dates';
import type { PurifierSchedule, WeeklySlot } from '@/services/model/records/purifier';
import { secondsOf } from './customDiffuser';
import { CUSTOM_LEVEL, type DiffuserLevel } from './diffuserLevels';

/** A schedule in the forms. Times are "HH:mm". */
export interface Slot {
  start: string;
  end: string;
  days: readonly number[];
  /** Of the time zone that it follows. */
  timezoneOffset?: number;
}

function slotOf({ start, end, days, weekDays = days }: Partial<WeeklySlot> = {}): Slot | undefined {
  if (!start || !end) return undefined;
  const padded = (time: string) => timeOfMinutes(minutesOfTime(time));
  return { start: padded(start), end: padded(end), days: Array.isArray(weekDays) ? weekDays.map(Number) : [] };
}

export const sleepSlotOf = (stored: PurifierSchedule | undefined) => slotOf([stored?.sleepMode].flat()[0] ?? undefined);
export const diffuserSlotOf = (stored: PurifierSchedule | undefined) => slotOf(stored?.aromaDiffuser ?? undefined);

/** The service expects hours without a leading zero. */
export function slotToSend({ start, end, ...slot }: Slot): Slot {
  const bare = (time: string) => `${Math.floor(minutesOfTime(time) / 60)}:${twoDigits(minutesOfTime(time) % 60)}`;
  return { ...slot, start: bare(start), end: bare(end) };
}

/** Compares the times within one day, and doesn't handle times past midnight. Adjacent slots count as overlapping. */
export const overlapsDiffuser = (sleep: Slot, diffuser: Slot | undefined) =>
  !!diffuser &&
  sleep.days.some((day) => diffuser.days.includes(day)) &&
  minutesOfTime(sleep.start) <= minutesOfTime(diffuser.end) &&
  minutesOfTime(sleep.end) >= minutesOfTime(diffuser.start);

export const nextFullHour = (now = new Date()) => timeOfMinutes((now.getHours() + 1) * 60);

/**
 * The stored slot if it's for this level. Otherwise a slot from `start` that lasts an hour, or a custom session's
 * duration.
 */
export function proposedSlot(
  level: DiffuserLevel,
  stored: PurifierSchedule | undefined,
  start: string,
  duration = '',
): Slot {
  const known = stored?.aromaDiffuser?.scheduledMode === level.title && diffuserSlotOf(stored);
  const minutes = (level === CUSTOM_LEVEL && secondsOf(duration) / 60) || 60;
  return known || { start, end: timeOfMinutes(minutesOfTime(start) + minutes), days: [] };
}
