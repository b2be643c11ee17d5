import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { dateOf, minutesOfTime, timeOfMinutes, weekdayOf, WEEKDAYS, type Moment } from '@/app/core/dates';
import { MINUTE_MS } from '@/app/core/durations';
import { EnumFrequency, getFrequency, isDaily, isOnce } from './frequency';
import { homeClock } from './homeClock';
import type { Timed } from './Timed';

const minuteOf = (moment: Moment) => Math.floor(dateOf(moment).getTime() / MINUTE_MS);

/** This time on that local day. Adds calendar days instead of 24 hours, because of daylight saving time. */
export function atTime(day: Moment, time: string, daysLater = 0): Date {
  const date = dateOf(day);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + daysLater, 0, minutesOfTime(time));
}

/** Today at this time; tomorrow when it has passed. */
export function nextTimeOfDay(time: string, now = new Date()): Date {
  const today = atTime(now, time);
  return today < now ? atTime(now, time, 1) : today;
}

/** "HH:mm" of a schedule that keeps its start as two numbers. */
export const startOfProgram = ({ hours = 0, minutes = 0 }: Timed) => timeOfMinutes(hours * 60 + minutes);

const repetitions: { [Frequency in EnumFrequency]?: (first: Date, times: number) => Date } = {
  [EnumFrequency.WEEKLY]: (first, times) => addDays(first, 7 * times),
  [EnumFrequency.FIFTEEN_DAYS]: (first, times) => addDays(first, 15 * times),
  [EnumFrequency.MONTHLY]: addMonths,
  [EnumFrequency.THREE_MONTHS]: (first, times) => addMonths(first, 3 * times),
};

/** The first repetition that isn't over. All count from the first date: after a short month the 31st comes back. */
function nextRepetition(first: Date, frequency: EnumFrequency | undefined, now: Date, atMost = Infinity): Date {
  const repeat = frequency && repetitions[frequency];
  if (!repeat) return first;
  let date = first;
  for (let times = 1; date.getTime() < now.getTime() && times <= atMost; times++) date = repeat(first, times);
  return date;
}

/** Mutates the date to its next repetition. For a three-month frequency only one interval is added. */
export function getNextPrActivation(date: Date, frequency: string | undefined, now = new Date()): Date {
  const known = getFrequency(frequency);
  const atMost = known === EnumFrequency.THREE_MONTHS ? 1 : undefined;
  date.setTime(nextRepetition(new Date(date), known, now, atMost).getTime());
  return date;
}

/** A time in the current minute still counts as today. */
function nextOnWeekday(day: number, time: string, now: Date): Date {
  const daysAhead = (day - weekdayOf(now) + 7) % 7;
  const thisWeek = atTime(now, time, daysAhead);
  return minuteOf(thisWeek) < minuteOf(now) ? atTime(now, time, daysAhead + 7) : thisWeek;
}

function earliest(dates: readonly Date[]): Date | undefined {
  const times = dates.map(Number).filter(Number.isFinite);
  return times.length > 0 ? new Date(Math.min(...times)) : undefined;
}

/** The first date with this time on one of the schedule's days; without days, within the next 24 hours. */
export function getIsoDate(
  time: string,
  frequency: string | undefined,
  days: readonly number[] = [],
  now = new Date(),
) {
  const candidates = isDaily(frequency) || days.length === 0 ? WEEKDAYS : days;
  // The current minute is too late for a schedule that is just being saved.
  const from = new Date(now.getTime() + MINUTE_MS);
  return (earliest(candidates.map((day) => nextOnWeekday(day, time, from))) ?? now).toISOString();
}

/** The next run of an air conditioner's schedule, for any frequency; undefined if it's over. */
export function nextRunOf({ start, end, frequency, days = [], dateISOstart, dateISOend }: Timed, now = new Date()) {
  const time = start || end || '';
  const first = dateOf(dateISOstart || dateISOend || undefined);
  if (first >= now) return first;
  if (isOnce(frequency)) return undefined;
  const byWeekday = isDaily(frequency) ? WEEKDAYS : getFrequency(frequency) === EnumFrequency.WEEKLY ? days : [];
  if (byWeekday.length > 0) return earliest(byWeekday.map((day) => nextOnWeekday(Number(day), time, now)));
  const next = nextRepetition(first, getFrequency(frequency), now);
  return next >= now ? next : undefined;
}

/** Converts the start of a water heater's schedule from UTC to local time, by the offset with which it was sent. */
export function convertUtcToLocalForWH<Schedule extends object, Extra extends object = {}>(
  schedule: Schedule,
  utcHours: number,
  utcMinutes: number,
  extra?: Extra,
) {
  const { offset } = homeClock((schedule as Timed).timezoneOffset);
  const startTime = timeOfMinutes(utcHours * 60 + utcMinutes - offset);
  const [hours = 0, minutes = 0] = startTime.split(':').map(Number);
  return { ...schedule, hours, minutes, startTime, ...extra };
}
