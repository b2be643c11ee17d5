import { isOnce } from '@/scheduling/model/frequency';
import type { SchedulingInfo } from '@/scheduling/model/schedulingInfo';

type Form = Pick<SchedulingInfo, 'frequency' | 'days' | 'rooms'>;

/**
 * The selected rooms' indices after one was pressed. A single cleaning has only one room, so the new one replaces the
 * old.
 */
export function pressed(chosen: readonly number[], place: number, frequency: string): number[] {
  if (isOnce(frequency)) return [...chosen.slice(0, -1), place];
  return chosen.includes(place) ? chosen.filter((other) => other !== place) : [...chosen, place];
}

/** Changing the frequency resets the selected days. What was planned for several rooms cleans the whole home if it's once. */
export const withFrequency = ({ frequency, days, rooms }: Form, chosen: string): Form => ({
  frequency: chosen,
  days: chosen === frequency ? days : [],
  rooms: isOnce(chosen) && rooms && rooms.length > 1 ? [] : rooms,
});
