import { numberOf, numberText, withUnit, type Reading } from '@/app/core/units';
import type { ParameterName } from '@/appliances/model/ParameterName';

export const PLACES = [1, 2, 3] as const;

/** An inverter's reported values by parameter name. */
export type InverterReadings = { readonly [Name in ParameterName]?: string };

export type InverterDataUnitMeasureType = 'POWER' | 'VOLTAGE' | 'AMPERE' | 'CAPACITY';

const units = { POWER: ['W', 'kW'], CAPACITY: ['Wh', 'kWh'], VOLTAGE: ['V'], AMPERE: ['A'] } as const;

/** Converts 1234 W to 1.2 kW. Outdated values, and those reported during a fault, count as unknown. */
function scaled(reading: Reading, measure: InverterDataUnitMeasureType, isKnown: boolean) {
  const [unit, thousands] = units[measure];
  const value = isKnown ? numberOf(reading) : undefined;
  const isLarge = value !== undefined && !!thousands && Math.abs(value) >= 1000;
  return isLarge ? { value: value / 1000, unit: thousands, decimals: 1 } : { value, unit, decimals: thousands ? 0 : 1 };
}

/** A value and its unit as separate texts. */
export function inverterValue(reading: Reading, measure: InverterDataUnitMeasureType) {
  const { value, unit, decimals } = scaled(reading, measure, true);
  return { value: numberText(value, decimals), unit };
}

export function formatInverterValue(reading: Reading, measure: InverterDataUnitMeasureType, isKnown = true) {
  const { value, unit, decimals } = scaled(reading, measure, isKnown);
  return withUnit(value, unit, decimals);
}
