import { isOnce } from '@/scheduling/model/frequency';
import type { SchedulingInfo } from '@/scheduling/model/schedulingInfo';

type Form = Pick<SchedulingInfo, 'frequency' | 'days' | 'rooms'>;

/** The places after a press. A single cleaning has one room, and the last press counts. */
export function pressed(chosen: readonly number[], place: number, frequency: string): number[] {
  if (isOnce(frequency)) return [...chosen.slice(0, -1), place];
  return chosen.includes(place) ? chosen.filter((other) => other !== place) : [...chosen, place];
}

/** Days that were chosen for another rhythm are gone. */
export const withFrequency = ({ frequency, days, rooms = [] }: Form, chosen: string): Form => ({
  frequency: chosen,
  days: chosen === frequency ? days : [],
  rooms: isOnce(chosen) ? rooms.slice(-1) : rooms,
});
