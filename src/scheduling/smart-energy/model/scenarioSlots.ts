import { isoDay, minutesOfTime, timeOfDay } from '@/app/core/dates';
import type { InverterPreset, ScenarioSlot } from '@/services/model/records/scenarios';
import type { WeatherForecast } from '@/services/model/WeatherForecast';
import { atTime } from '../../model/firings';
import { homeClock, type HomeClock } from '../../model/homeClock';
import { slotOf } from './scenarioStatus';

/** The days that the weather forecast covers. */
const DAYS_AHEAD = [0, 1, 2, 3, 4];

const HOURS = [
  { start: '08:00', end: '10:00' },
  { start: '10:00', end: '12:00' },
  { start: '12:00', end: '14:00' },
  { start: '14:00', end: '16:00' },
  { start: '16:00', end: '18:00' },
];
/** The hours of daylight, in minutes of the day. */
interface Daylight {
  from: number;
  to: number;
}
const USUAL: Daylight = { from: minutesOfTime('06:00'), to: minutesOfTime('21:00') };
/** A program that begins later before sunset gets no sun. */
const SUN_NEEDED = 60;

/** By the forecast for today, which hardly differs from that of the next days. */
export function daylightIn(city: WeatherForecast['city'] | undefined, clock: Pick<HomeClock, 'read'>): Daylight {
  const [from = 0, to = 0] = [city?.sunrise, city?.sunset].map((seconds) =>
    seconds ? minutesOfTime(timeOfDay(clock.read(new Date(seconds * 1000)))) : 0,
  );
  return from < to ? { from, to } : USUAL;
}

export const hasBegun = ({ date, start }: ScenarioSlot, now: Date) => atTime(date, start) <= now;

/** By the scenario's own clock. */
export const isOver = (slot: ScenarioSlot, { timezoneOffset }: InverterPreset) =>
  hasBegun(slot, homeClock(timezoneOffset).read(new Date()));

/** The next program's scenario. The slot of one that has already run isn't proposed again, nor its time zone. */
export function scenarioFor(command: InverterPreset['command'], stored: InverterPreset = {}): InverterPreset {
  const slot = slotOf(stored);
  const isAhead = slot && !isOver(slot, stored);
  return { ...stored, command, ...(!isAhead && { timeSlot: undefined, timezoneOffset: undefined }) };
}

export const slotsOfDay = (date: string, { to } = USUAL): ScenarioSlot[] =>
  HOURS.filter(({ start }) => minutesOfTime(start) <= to - SUN_NEEDED).map((hours) => ({ date, ...hours }));

/** The days that still have a slot ahead. */
export const scenarioDays = (now: Date, daylight = USUAL) =>
  DAYS_AHEAD.map((daysLater) => isoDay(atTime(now, '12:00', daysLater))).filter((date) =>
    slotsOfDay(date, daylight).some((slot) => !hasBegun(slot, now)),
  );
