import { numberOf } from '@/app/core/units';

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
