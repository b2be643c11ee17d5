import { numberOf } from '@/app/core/units';
import type { InverterReadings } from './readings';

const words: Readonly<Record<string, string | undefined>> = { 0: 'STANDBY', 1: 'CHARGING', 2: 'DISCHARGING' };

const LOW_PERCENT = 20;

/** The battery's displayed values. Capacities are in Wh. */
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
