import { isoDay, minutesOfTime, timeOfDay } from '@/app/core/dates';
import { slotOf } from '@/screens/appliance-dashboard/dashboards/energy/model/scenarioStatus';
import type { InverterPreset, ScenarioSlot } from '@/services/model/records/scenarios';
import type { WeatherForecast } from '@/services/model/WeatherForecast';
import { atTime } from '../../model/firings';
import { homeClock } from '../../model/homeClock';

/** The days that the weather forecast covers. */
const DAYS_AHEAD = [0, 1, 2, 3, 4];

const HOURS = [
  { start: '08:00', end: '10:00' },
  { start: '10:00', end: '12:00' },
  { start: '12:00', end: '14:00' },
  { start: '14:00', end: '16:00' },
  { start: '16:00', end: '18:00' },
];
const [DAWN, DUSK] = [minutesOfTime('06:00'), minutesOfTime('21:00')];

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

export const slotsOfDay = (date: string): ScenarioSlot[] => HOURS.map((hours) => ({ date, ...hours }));

/** The days that still have a slot ahead. */
export const scenarioDays = (now: Date) =>
  DAYS_AHEAD.map((daysLater) => isoDay(atTime(now, '12:00', daysLater))).filter((date) =>
    slotsOfDay(date).some((slot) => !hasBegun(slot, now)),
  );

/** The forecast's entries for the daylight hours of a day. */
export const daylightOf = (entries: WeatherForecast['list'], date: string) =>
  entries.filter(({ dt }) => {
    const minutes = minutesOfTime(timeOfDay(dt * 1000));
    return isoDay(dt * 1000) === date && minutes >= DAWN && minutes <= DUSK;
  });
