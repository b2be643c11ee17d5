/*
 * Names the meters of a heat pump's energy, picks the one for a period, and sums up their readings
 * for a legend.
 */
import type { Period } from '@/_shared/blocks/statistics/model/periods';
import type { Named } from '@/appliances/model/ParameterName';

type EnergyUse = 'Heating' | 'Cooling' | 'HotWater';

/**
 * Adds nine names, such as `energyDaysHeating` and `energyTotalHotWater`.
 */
declare module '@/appliances/model/ParameterName' {
  interface StatusParameters extends Named<`energy${'Days' | 'Months' | 'Total'}${EnergyUse}`> {}
}

/** The uses of a heat pump's energy. */
export const energyUses = [
  { id: 'Heating', label: 'ATW.STATISTICS.HEATING', color: 'orangeYellow' },
  { id: 'Cooling', label: 'ATW.STATISTICS.COOLING', color: 'azure' },
  { id: 'HotWater', label: 'ATW.STATISTICS.HOT_WATER', color: 'darkReddishPurple' },
] as const;

/**
 * Only a year is read by months; other periods use the daily meters.
 */
export const meterOf = ({ unit }: Period, id: EnergyUse) =>
  `energy${unit === 'year' ? 'Months' : 'Days'}${id}` as const;

interface EnergySeries {
  id: string;
  /** In kWh. */
  values: readonly number[];
}

/** The sum of each selected series, and its percentage of the total: "30 kWh (75 %)". */
export function getLegendItems<Series extends EnergySeries>(series: readonly Series[], selected: readonly string[]) {
  const shown = series
    .filter(({ id }) => selected.includes(id))
    .map((one) => ({ ...one, total: one.values.reduce((sum, kWh) => sum + kWh, 0) }));
  const all = shown.reduce((sum, { total }) => sum + total, 0);
  // Shares are rounded one by one, so they may miss 100 in sum: three equal series get 33 each.
  // Without any consumption, the division would give NaN.
  return shown.map((one) => ({ ...one, share: all > 0 ? Math.round((100 * one.total) / all) : 0 }));
}
