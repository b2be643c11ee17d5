import { timeOfDay, weekdayOf, type Moment } from '@/app/core/dates';
import { hexToDays } from './ecoDays';
import type { HeaterValues } from './parameters';
import type { Span } from './phase';

/** The slots of the first group hold on the eco days, those of the second on the others. */
export const ecoGroups = [1, 2] as const;
export type EcoGroup = (typeof ecoGroups)[number];
export const ecoPlaces = [1, 2, 3] as const;

/** How a time says that it isn't set. */
export const NO_TIME = '00:00';

export type EcoSlot = Required<Pick<Span, 'startTime' | 'endTime'>>;

/** The slots of a group that are set. */
export const ecoSlotsOf = (values: HeaterValues, group: EcoGroup): EcoSlot[] =>
  ecoPlaces.flatMap((place) => {
    const startTime = values[`opp${group}EcoStartTime${place}`];
    const endTime = values[`opp${group}EcoEndTime${place}`];
    const isSet = startTime && endTime && startTime !== NO_TIME && endTime !== NO_TIME;
    return isSet ? [{ startTime, endTime }] : [];
  });

/** The earliest first. Without eco days, those of both groups. */
function slotsOn(values: HeaterValues, day: number): EcoSlot[] {
  const days = hexToDays(values.opp1EcoDays);
  const group = days && (days.start <= day && day <= days.end ? 1 : 2);
  return ecoGroups
    .filter((each) => !group || each === group)
    .flatMap((each) => ecoSlotsOf(values, each))
    .sort((a, b) => a.startTime.localeCompare(b.startTime));
}

/** The slot that runs now, else the next one, on whichever day that is. Nothing for a heater without slots. */
export function presentEcoSlot(values: HeaterValues, now: Moment): Span | undefined {
  const today = weekdayOf(now);
  const present = slotsOn(values, today).find(({ endTime }) => endTime >= timeOfDay(now));
  if (present) return present;
  const [next] = [1, 2, 3, 4, 5, 6, 7].flatMap((later) => slotsOn(values, (today + later) % 7));
  return next && { ...next, isToday: false };
}
