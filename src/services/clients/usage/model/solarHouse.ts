import { addMinutes, startOfDay } from 'date-fns';
import { chance, dayName, summerOf } from './chance';

const PEAK_KW = 5;
export const BATTERY_KWH = 3.5;
/** The maximum power for charging and discharging the battery. */
const BATTERY_KW = 1.5;
/** The consumption of the house in each hour of the day. */
const HOUSE_KW = [2, 2, 2, 2, 2, 3, 6, 8, 5, 3, 3, 4, 7, 5, 3, 3, 4, 7, 11, 10, 7, 6, 4, 3].map(
  (tenths) => tenths / 10,
);

/** Power in kW, within one step of a day. */
export interface EnergyStep {
  at: Date;
  sun: number;
  house: number;
  charged: number;
  discharged: number;
  exported: number;
  imported: number;
  /** The battery's charge at the end of the step, in kWh. */
  stored: number;
}

const STEPS_PER_HOUR = 6;
const STEP_MINUTES = 60 / STEPS_PER_HOUR;

/** The solar power at a time: a curve with its peak at noon, higher in summer, and reduced by the day's clouds. */
function sunAt(at: Date) {
  const summer = summerOf(at);
  const daylight = 8.5 + 7.5 * summer;
  const height = Math.max(0, 1 - ((2 * (at.getHours() + at.getMinutes() / 60 - 12)) / daylight) ** 2);
  const sky = 0.3 + 0.7 * chance('sky', dayName(at));
  const cloud = 0.85 + 0.15 * chance('cloud', at.getTime());
  return PEAK_KW * (0.45 + 0.4 * summer) * sky * cloud * height ** 2;
}

const houseAt = (at: Date) => (HOUSE_KW[at.getHours()] ?? 0) * (0.8 + 0.4 * chance('house', at.getTime()));

/**
 * A day of a house with solar panels and a battery. Consumption is covered by the panels first, then by the battery.
 * Surplus energy charges the battery first and then goes to the grid.
 */
export function solarDay(day: Date): EnergyStep[] {
  let stored = BATTERY_KWH * 0.4 * summerOf(day);
  return Array.from({ length: 24 * STEPS_PER_HOUR }, (_, step) => {
    const at = addMinutes(startOfDay(day), step * STEP_MINUTES);
    const [sun, house] = [sunAt(at), houseAt(at)];
    const spare = sun - house;
    const charged = Math.min(BATTERY_KW, Math.max(spare, 0), (BATTERY_KWH - stored) * STEPS_PER_HOUR);
    const discharged = Math.min(BATTERY_KW, Math.max(-spare, 0), stored * STEPS_PER_HOUR);
    stored += (charged - discharged) / STEPS_PER_HOUR;
    return {
      at,
      sun,
      house,
      charged,
      discharged,
      exported: Math.max(spare, 0) - charged,
      imported: Math.max(-spare, 0) - discharged,
      stored,
    };
  });
}

/** The energy of some steps, kWh. */
export const energyOf = (steps: readonly EnergyStep[], flow: Exclude<keyof EnergyStep, 'at' | 'stored'>) =>
  steps.reduce((sum, step) => sum + step[flow], 0) / STEPS_PER_HOUR;
