import { numberOf } from '@/app/core/units';
import { checkTranslationAccuracy } from '@/app/core/translate';
import type { InverterReadings } from './readings';

const words: Readonly<Record<string, string | undefined>> = { 0: 'STANDBY', 1: 'CHARGING', 2: 'DISCHARGING' };

/** By the direction of the current. */
const wordBySign: Readonly<Record<string, string | undefined>> = { 1: 'CHARGING', 0: 'STANDBY', '-1': 'DISCHARGING' };

/** The last part of the text key: by a known code, by a word that has a text, or else by the current. */
function wordOf({ batteryStatus = '', batteryCurrent }: InverterReadings) {
  const word = batteryStatus.toUpperCase();
  if (words[word]) return words[word];
  const hasText = word !== '' && checkTranslationAccuracy(`INVERTER.DETAIL.BATTERY_PACK.${word}`);
  return hasText ? word : wordBySign[Math.sign(numberOf(batteryCurrent) ?? Number.NaN)];
}

const LOW_PERCENT = 20;

/** The battery's displayed values. Capacities are in Wh. */
export function batteryOf(readings: InverterReadings) {
  const { batterySOC, batteryCapacity } = readings;
  const charge = numberOf(batterySOC);
  const capacity = numberOf(batteryCapacity);
  return {
    charge,
    isLow: charge !== undefined && charge < LOW_PERCENT,
    status: wordOf(readings),
    capacity,
    remaining: charge === undefined || capacity === undefined ? undefined : (charge * capacity) / 100,
  };
}
