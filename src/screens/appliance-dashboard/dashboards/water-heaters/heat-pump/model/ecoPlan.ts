import type { TimeSlot } from '@/_shared/blocks/schedule/model/timeSlots';
import { WEEKDAYS } from '@/app/core/dates';
import type { Appliance } from '@/appliances/model/Appliance';
import { daysToHex, hexToDays } from '../../model/ecoDays';
import { ecoGroups, ecoPlacesOf, ecoSlotsOf, NO_TIME, type EcoGroup } from '../../model/ecoSlots';
import type { HeaterValues } from '../../model/parameters';

/** The times of eco mode. */
export interface EcoPlan {
  /** The weekdays of the first group of slots; Monday is 0. At the heater they may also have gaps. */
  days: readonly number[];
  slots: Readonly<Record<EcoGroup, readonly TimeSlot[]>>;
}

export function ecoPlanOf(values: HeaterValues): EcoPlan {
  const slotsOf = (group: EcoGroup) =>
    ecoSlotsOf(values, group).map(({ startTime, endTime }) => ({ start: startTime, end: endTime }));
  const slots = { 1: slotsOf(1), 2: slotsOf(2) };
  const days = hexToDays(values.opp1EcoDays);
  // Without days, the slots of the second group are for the whole week.
  return { days: days.length > 0 || slots[2].length > 0 ? days : WEEKDAYS, slots };
}

export const isEveryDay = ({ days }: EcoPlan) => days.length === WEEKDAYS.length;

/** If eco mode is on every day, there are no slots for other days. */
const slotsIn = (plan: EcoPlan, group: EcoGroup) => (group === 2 && isEveryDay(plan) ? [] : plan.slots[group]);

/** All times that the heater has are sent, as it keeps the old values of missing ones. */
export const ecoParameters = (plan: EcoPlan, heater: Pick<Appliance, 'modelName'>): HeaterValues => ({
  opp1EcoDays: daysToHex(plan.days),
  ...Object.fromEntries(
    ecoGroups.flatMap((group) =>
      ecoPlacesOf(heater).flatMap((place) => {
        const slot = slotsIn(plan, group)[place - 1];
        return [
          [`opp${group}EcoStartTime${place}`, slot?.start ?? NO_TIME],
          [`opp${group}EcoEndTime${place}`, slot?.end ?? NO_TIME],
        ];
      }),
    ),
  ),
});

/**
 * The text key of why the heater can't accept the plan. `needsSlot` is true for models that only heat within a slot.
 */
export function ecoProblem(plan: EcoPlan, needsSlot: boolean): string | undefined {
  const all = ecoGroups.flatMap((group) => slotsIn(plan, group));
  if (all.some(({ start }) => start === NO_TIME)) return 'HPWH.MODE_SETTINGS.STARTS_AT_MIDNIGHT';
  return needsSlot && all.length === 0 ? 'HPWH.MODE_SETTINGS.SLOT_MISSING' : undefined;
}
