import { numberOf } from '@/app/core/units';
import type { InverterReadings } from './readings';

const words: Readonly<Record<string, string | undefined>> = { 0: 'STANDBY', 1: 'CHARGING', 2: 'DISCHARGING' };

const LOW_PERCENT = 20;

/** What a person wants to know of the battery. Capacities are in watt-hours. */
export function batteryOf({ batterySOC, batteryStatus, batteryCapacity }: InverterReadings) {
  const charge = numberOf(batterySOC);
  const capacity = numberOf(batteryCapacity);
  return {
    charge,
    isLow: charge !== undefined && charge < LOW_PERCENT,
    status: words[batteryStatus ?? ''],
    capacity,
    remaining: charge === undefined || capacity === undefined ? undefined : (charge * capacity) / 100,
  };
}
