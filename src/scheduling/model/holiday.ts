import { dateOf, type Moment } from '@/app/core/dates';
import { MINUTE_MS } from '@/app/core/durations';
import type { HolidayMode } from '@/services/model/records/schedules';
import { atTime, nextRunOf } from './firings';
import type { Timed } from './Timed';

/** The start or the end of a schedule, on its local day. One without an end ends when it starts. */
export function toScheduleMoment(schedule: Timed, side: 'start' | 'end'): Date | undefined {
  const { dateISOstart, dateISOend, startDate, endDate, time, start, end } = schedule;
  const isEnd = side === 'end' && !!(dateISOend || endDate || time?.endTime || end);
  const day = (isEnd && (dateISOend || endDate)) || dateISOstart || startDate;
  if (!day) return undefined;
  return atTime(day, isEnd ? time?.endTime || end || '23:59' : time?.startTime || start || '00:00');
}

/** Both bounds are inclusive. False if a date is missing or invalid. */
export const isScheduleInHolidayRange = (schedule: Timed, from: Moment | undefined, until: Moment | undefined) =>
  dateOf(toScheduleMoment(schedule, 'start')) <= dateOf(until) &&
  dateOf(toScheduleMoment(schedule, 'end')) >= dateOf(from);

/** The next run of an air conditioner's schedule that isn't suspended by its holiday mode. */
export function nextRunOutside(holiday: HolidayMode | undefined, schedule: Timed, now = new Date()) {
  const run = nextRunOf(schedule, now);
  const [from, until] = [dateOf(holiday?.dateISOstart), dateOf(holiday?.dateISOend)];
  const isHeldBack = holiday?.isActive && run && from <= run && run <= until;
  return isHeldBack ? nextRunOf(schedule, new Date(+until + MINUTE_MS)) : run;
}

/** The next run for a unit, or for a group: that only skips a run if all its members are on holiday. */
export const nextRunOfAny = (
  holidays: readonly (HolidayMode | undefined)[],
  schedule: Timed,
  now = new Date(),
): Date | undefined =>
  holidays.flatMap((holiday) => nextRunOutside(holiday, schedule, now) ?? []).sort((one, other) => +one - +other)[0];
