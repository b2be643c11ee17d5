import { weekdayOf } from '@/app/core/dates';
import type { DaysWeek } from '@/services/configuration/model/configEnums';
import type { EcoDelayStart } from '@/services/model/records/ecoDelay';
import { daysIndex, HOURS_OF_DAY, type EcoDelayTariffPlans } from './vocabulary';

export type WeekHours = NonNullable<EcoDelayStart['hours']>;

const SATURDAY = 5;

const week = (hoursOf: (day: DaysWeek, place: number) => readonly number[]): WeekHours =>
  Object.fromEntries(daysIndex.map((day, place) => [day, hoursOf(day, place)]));

const overnight = (from: number, until: number) => HOURS_OF_DAY.filter((hour) => hour >= from || hour < until);

/** The grid's initial value. For a tariff with a single price it's the night, when the grid load is lowest. */
export const suggestedHours: Record<EcoDelayTariffPlans, WeekHours> = {
  single: week(() => overnight(23, 6)),
  multi: week((_, place) => (place >= SATURDAY ? HOURS_OF_DAY : overnight(19, 8))),
};

export function hoursOn(hours: WeekHours | undefined, day: DaysWeek | undefined): readonly number[] {
  const stored = day && hours?.[day];
  return Array.isArray(stored) ? stored : [];
}

export const hasHours = (hours: WeekHours | undefined) => daysIndex.some((day) => hoursOn(hours, day).length > 0);

/** Toggles a block of cells: switches all on, or all off if they are all on already. */
export function toggled(hours: WeekHours, onDays: readonly DaysWeek[], atHours: readonly number[]): WeekHours {
  const areOn = onDays.every((day) => atHours.every((hour) => hoursOn(hours, day).includes(hour)));
  return week((day) =>
    HOURS_OF_DAY.filter((hour) =>
      onDays.includes(day) && atHours.includes(hour) ? !areOn : hoursOn(hours, day).includes(hour),
    ),
  );
}

/** The hours that a delay of at most a day can reach. */
export function usableHours(hours: WeekHours | undefined, now: number) {
  const today = weekdayOf(now);
  return {
    todaySchedule: hoursOn(hours, daysIndex[today]),
    tomorrowSchedule: hoursOn(hours, daysIndex[(today + 1) % 7]),
  };
}

/** The demo always suggests the evening. */
export const demoHours = week(() => [19]);
