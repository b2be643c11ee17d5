import { timeOfDay, weekdayOf, type Moment } from '@/app/core/dates';
import type { Appliance } from '@/appliances/model/Appliance';
import { hexToDays } from './ecoDays';
import { hasFewSlots } from './heaterModels';
import type { HeaterValues } from './parameters';
import type { Span } from './phase';

/** Slots of group 1 are for eco days, slots of group 2 for the other days. */
export const ecoGroups = [1, 2] as const;
export type EcoGroup = (typeof ecoGroups)[number];
const ecoPlaces = [1, 2, 3] as const;
/** The places for a group's slots that a heater has. */
export const ecoPlacesOf = (heater: Pick<Appliance, 'modelName'>) => ecoPlaces.slice(0, hasFewSlots(heater) ? 2 : 3);

/** The heater's value for "no time". */
export const NO_TIME = '00:00';

export type EcoSlot = Required<Pick<Span, 'startTime' | 'endTime'>>;

/** The slots of a group, without empty ones. */
export const ecoSlotsOf = (values: HeaterValues, group: EcoGroup): EcoSlot[] =>
  ecoPlaces.flatMap((place) => {
    const startTime = values[`opp${group}EcoStartTime${place}`];
    const endTime = values[`opp${group}EcoEndTime${place}`];
    const isSet = startTime && endTime && startTime !== NO_TIME && endTime !== NO_TIME;
    return isSet ? [{ startTime, endTime }] : [];
  });

/** A day's slots in ascending order. If the eco days are unknown, the slots of both groups. */
function slotsOn(values: HeaterValues, day: number): EcoSlot[] {
  const days = hexToDays(values.opp1EcoDays);
  const group = days.length > 0 && (days.includes(day) ? 1 : 2);
  return ecoGroups
    .filter((each) => !group || each === group)
    .flatMap((each) => ecoSlotsOf(values, each))
    .sort((a, b) => a.startTime.localeCompare(b.startTime));
}

/** The current slot, or else the next one on any day. Undefined if there are no slots. */
export function presentEcoSlot(values: HeaterValues, now: Moment): Span | undefined {
  const today = weekdayOf(now);
  const present = slotsOn(values, today).find(({ endTime }) => endTime >= timeOfDay(now));
  if (present) return present;
  const [next] = [1, 2, 3, 4, 5, 6, 7].flatMap((later) => slotsOn(values, (today + later) % 7));
  return next && { ...next, isToday: false };
}
