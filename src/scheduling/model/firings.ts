import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { dateOf, minutesOfTime, timeOfMinutes, weekdayOf, WEEKDAYS, type Moment } from '@/app/core/dates';
import { isAC, isAC_GROUP } from '@/appliances/model/ApplianceType';
import { EnumFrequency, getFrequency, isDaily, isOnce } from './frequency';
import { isSwitchedOn, type Timed } from './Timed';

const MINUTE_MS = 60_000;

const minuteOf = (moment: Moment) => Math.floor(dateOf(moment).getTime() / MINUTE_MS);

/** That local day at this time. Days are counted on the calendar, since not all of them have 24 hours. */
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

const steps: { [Frequency in EnumFrequency]?: (date: Date) => Date } = {
  [EnumFrequency.WEEKLY]: (date) => addDays(date, 7),
  [EnumFrequency.FIFTEEN_DAYS]: (date) => addDays(date, 15),
  [EnumFrequency.MONTHLY]: (date) => addMonths(date, 1),
};

/** Moves the date itself to its next repetition. Three months are added once at most. */
export function getNextPrActivation(date: Date, frequency: string | undefined, now = new Date()): Date {
  const known = getFrequency(frequency);
  const step = known && steps[known];
  if (step) while (date.getTime() < now.getTime()) date.setTime(step(date).getTime());
  if (known === EnumFrequency.THREE_MONTHS && date < now) date.setTime(addMonths(date, 3).getTime());
  return date;
}

/** The running minute still counts as today's. */
function nextOnWeekday(day: number, time: string, now: Date): Date {
  const daysAhead = (day - weekdayOf(now) + 7) % 7;
  const thisWeek = atTime(now, time, daysAhead);
  return minuteOf(thisWeek) < minuteOf(now) ? atTime(now, time, daysAhead + 7) : thisWeek;
}

export interface Firing {
  momentDate: Date;
  id: Timed['id'];
}

/** The next firing on each day of each schedule. */
export function scheduleMomentDate(schedules: readonly Timed[], applianceType: string, now = new Date()): Firing[] {
  const hasTimeTexts = isAC(applianceType) || isAC_GROUP(applianceType);
  return schedules.flatMap((schedule) => {
    const time = hasTimeTexts ? schedule.start || schedule.end || '' : startOfProgram(schedule);
    return (schedule.days ?? []).map((day) => ({ momentDate: nextOnWeekday(Number(day), time, now), id: schedule.id }));
  });
}

/** The air conditioner's schedule that fires in that minute; an empty record when none does. */
export function retrieveNextScheduledProgram<Schedule extends Timed>(
  schedules: readonly Schedule[],
  moment: Moment,
  now = new Date(),
): Partial<Schedule> {
  const active = schedules.filter((schedule) => schedule.active || schedule.isActive);
  const due = scheduleMomentDate(active, 'AC', now).filter(
    ({ momentDate }) => minuteOf(momentDate) === minuteOf(moment),
  );
  return (due.length > 0 && active.find(({ id }) => id === due.at(-1)?.id)) || {};
}

function earliest(dates: readonly Date[]): Date | undefined {
  const times = dates.map(Number).filter(Number.isFinite);
  return times.length > 0 ? new Date(Math.min(...times)) : undefined;
}

/** When the next of those that are switched on fires. */
export const extractNextSchedule = (schedules: readonly Timed[], applianceType: string, now = new Date()) =>
  earliest(scheduleMomentDate(schedules.filter(isSwitchedOn), applianceType, now).map(({ momentDate }) => momentDate));

/** When a schedule first reaches this time: on the nearest of its days, and without days within a day. */
export function getIsoDate(
  time: string,
  frequency: string | undefined,
  days: readonly number[] = [],
  now = new Date(),
) {
  const candidates = isDaily(frequency) || days.length === 0 ? WEEKDAYS : days;
  // A minute that has begun is over for a schedule that is only now being saved.
  const from = new Date(now.getTime() + MINUTE_MS);
  return (earliest(candidates.map((day) => nextOnWeekday(day, time, from))) ?? now).toISOString();
}

/** When an air conditioner's schedule runs next, whatever its frequency. Nothing for one that is over. */
export function nextRunOf({ start, end, frequency, days = [], dateISOstart, dateISOend }: Timed, now = new Date()) {
  const time = start || end || '';
  const first = dateOf(dateISOstart || dateISOend || undefined);
  if (first >= now) return first;
  if (isOnce(frequency)) return undefined;
  const byWeekday = isDaily(frequency) ? WEEKDAYS : getFrequency(frequency) === EnumFrequency.WEEKLY ? days : [];
  if (byWeekday.length > 0) return earliest(byWeekday.map((day) => nextOnWeekday(Number(day), time, now)));
  if (getFrequency(frequency) === EnumFrequency.THREE_MONTHS)
    while (first.getTime() < now.getTime()) getNextPrActivation(first, frequency, now);
  return getNextPrActivation(first, frequency, now) >= now ? first : undefined;
}

/** The start of a water heater's schedule as the phone's clock reads it, by today's offset. */
export function convertUtcToLocalForWH<Schedule extends object, Extra extends object = {}>(
  schedule: Schedule,
  utcHours: number,
  utcMinutes: number,
  extra?: Extra,
) {
  const date = new Date();
  date.setUTCHours(utcHours, utcMinutes);
  const local = { hours: date.getHours(), minutes: date.getMinutes() };
  return { ...schedule, ...local, startTime: startOfProgram(local), ...extra };
}
