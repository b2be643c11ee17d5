import { numberOf } from '@/app/core/units';
import type { HeaterValues } from './parameters';

/** The index is the level that a heater reports. */
const percentages = [8, 8, 16, 25, 35, 41, 50, 58, 65, 75, 83, 91, 100];

/** The percentage of hot water in the tank. Undefined for an unknown level. */
export const getWaterPercentage = (waterLevel: string | undefined): number | undefined =>
  percentages[numberOf(waterLevel) ?? -1];

const levels = [
  { upTo: 0, icon: 'BatteryEmpty', color: 'orangeRed' },
  { upTo: 25, icon: 'BatteryLow', color: 'orangeRed' },
  { upTo: 50, icon: 'BatteryMidLow', color: 'orangeYellow' },
  { upTo: 65, icon: 'BatteryMid', color: 'orangeYellow' },
  { upTo: 83, icon: 'BatteryFullMid', color: 'green' },
  { upTo: 100, icon: 'BatteryFull', color: 'green' },
] as const;

export const waterTints = {
  orangeRed: 'rgba(249, 100, 94, 0.2)',
  orangeYellow: 'rgba(255, 176, 0, 0.2)',
  green: 'rgba(83, 180, 87, 0.2)',
} as const;

/** The drawing for a percentage of hot water. */
export const waterLook = (percent: number) => levels.find(({ upTo }) => percent <= upTo) ?? levels[5];

/** In °C. Hotter water burns the skin within seconds. */
const SCALDING = 60;
/** In °C. In a cooler tank germs survive. */
const SAFE_FROM_GERMS = 55;
const EVERY_WEEK = '2';

/** A heat pump sterilises its tank every week, a water heater as often as it's set to. */
const isSterilisedWeekly = ({ sterilizationMode, sterilizationStatus, sterilizationInterval }: HeaterValues) =>
  sterilizationMode === '1' || (sterilizationStatus === '1' && sterilizationInterval === EVERY_WEEK);

/** The dangers of keeping water at this temperature, in °C. If it's hotter at present, it still scalds. */
export function waterWarnings(celsius: number | undefined, values: HeaterValues = {}, present = 0) {
  const scalds = Math.max(celsius ?? 0, present) >= SCALDING;
  const breedsGerms = celsius !== undefined && celsius < SAFE_FROM_GERMS && !isSterilisedWeekly(values);
  return [scalds && 'SCALDS', breedsGerms && 'GERMS'].filter((warning) => warning !== false);
}
