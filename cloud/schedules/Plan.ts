import { MINUTE_MS } from '@/app/core/durations';
import { EnumFrequency, getFrequency, isDaily, isOnce } from '@/scheduling/model/frequency';
import type { HomeAppliance } from '../appliances/HomeAppliance';
import type { Command } from '../appliances/Simulation';
import { localMinute, minutesDue, type HomeClock } from './homeClock';

export const MINUTES_OF_DAY = 24 * 60;

/** When a schedule of any kind runs. Times are "HH:mm" where its person lives. */
export interface Times extends HomeClock {
  start?: string;
  end?: string | null;
  frequency?: string;
  /** Monday is 0. */
  days?: readonly (number | string)[];
  dateISOstart?: string | null;
  dateISOend?: string | null;
}

/** An active schedule in the agenda's format. */
export interface Plan extends Times {
  /** The appliances that it controls in that minute. */
  appliancesAt: (minute: number) => readonly HomeAppliance[];
  commandFor: (appliance: HomeAppliance) => Command;
  /** Called after the last run of a schedule that doesn't repeat. */
  finish: () => void;
  /** Called for each appliance that was offline at its start, or refused it. */
  missed?: (appliance: HomeAppliance) => void;
}

export const minuteOf = (moment: string | number | null | undefined) =>
  Math.floor(new Date(moment ?? Number.NaN).getTime() / MINUTE_MS);

export function minutesOfTime(time: string | null | undefined) {
  const [hours = Number.NaN, minutes = Number.NaN] = time?.split(':').map(Number) ?? [];
  return hours * 60 + minutes;
}

const monthsOf = (date: Date) => date.getUTCFullYear() * 12 + date.getUTCMonth();
const lastDayOf = (date: Date) => new Date(Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + 1, 0)).getUTCDate();

const everyDays = (days: number) => (first: Date, now: Date) =>
  (minuteOf(+now) - minuteOf(+first)) % (days * MINUTES_OF_DAY) === 0;
const everyMonths = (months: number) => (first: Date, now: Date) =>
  (monthsOf(now) - monthsOf(first)) % months === 0 && now.getUTCDate() === Math.min(first.getUTCDate(), lastDayOf(now));

/** For schedules without weekdays, which count from their first run. */
const repetitions: { [Frequency in EnumFrequency]?: (first: Date, now: Date) => boolean } = {
  [EnumFrequency.WEEKLY]: everyDays(7),
  [EnumFrequency.FIFTEEN_DAYS]: everyDays(15),
  [EnumFrequency.MONTHLY]: everyMonths(1),
  [EnumFrequency.THREE_MONTHS]: everyMonths(3),
};

function startsLocally(times: Times, local: number) {
  const { start, frequency, days = [], dateISOstart } = times;
  const first = localMinute(times, minuteOf(dateISOstart));
  if (isOnce(frequency) && dateISOstart) return local === first;
  if (local < first || local % MINUTES_OF_DAY !== minutesOfTime(start)) return false;
  if (isDaily(frequency)) return true;
  // Shifted dates, whose UTC fields contain the person's local time.
  const [firstDay, day] = [new Date(first * MINUTE_MS), new Date(local * MINUTE_MS)];
  if (days.length > 0) return days.map(Number).includes((day.getUTCDay() + 6) % 7);
  return repetitions[getFrequency(frequency) ?? EnumFrequency.ONCE]?.(firstDay, day) ?? false;
}

/** Minutes count from 1970, in UTC. */
export function startsAt(times: Times, minute: number) {
  if (isOnce(times.frequency) && times.dateISOstart) return minute === minuteOf(times.dateISOstart);
  return minutesDue(times, minute).some((local) => startsLocally(times, local));
}

/** The end belongs to the run that has started before it, possibly on the previous day. */
export function endsAt(times: Times, minute: number) {
  const { start, end, dateISOend } = times;
  if (!start) return minute === minuteOf(dateISOend);
  const length = (minutesOfTime(end) - minutesOfTime(start) + MINUTES_OF_DAY) % MINUTES_OF_DAY;
  return length > 0 && minutesDue(times, minute).some((local) => startsLocally(times, local - length));
}
