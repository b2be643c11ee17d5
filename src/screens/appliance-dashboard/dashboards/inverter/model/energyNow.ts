import { numberOf } from '@/app/core/units';
import { PLACES, type InverterReadings } from './readings';

/** Power in watts. Unknown values are undefined. */
export interface EnergyNow {
  sun?: number;
  /** Positive when energy is taken from the grid, negative when it's fed in. */
  grid?: number;
  /** Positive when the battery is charging, negative when it's discharging. */
  battery?: number;
  home?: number;
}

/** Smaller values are measurement noise. */
const NOISE_WATTS = 10;
export const flows = (watts: number | undefined): watts is number =>
  watts !== undefined && Math.abs(watts) > NOISE_WATTS;

/** Undefined if no phase has a value. */
function totalOf(readings: readonly (string | undefined)[]) {
  const known = readings.map(numberOf).filter((watts) => watts !== undefined);
  return known.length > 0 ? known.reduce((sum, watts) => sum + watts, 0) : undefined;
}

export function energyNow(readings: InverterReadings): EnergyNow {
  const sun = totalOf(PLACES.map((place) => readings[`pvInput${place}Power`]));
  const grid = totalOf(PLACES.map((place) => readings[`gridPhase${place}Power`]));
  const [volts, amperes] = [numberOf(readings.batteryVoltage), numberOf(readings.batteryCurrent)];
  const battery = volts === undefined || amperes === undefined ? undefined : volts * amperes;
  // The home's consumption is everything that comes in and isn't stored. It can't be negative, but the values may have
  // been measured at different times.
  const home = sun === undefined || grid === undefined ? undefined : Math.max(0, sun + grid - (battery ?? 0));
  return { sun, grid, battery, home };
}

/** The direction of a node's energy, as the last part of a text key. */
export const wayOf = (inflow: number | undefined) => (flows(inflow) ? (inflow > 0 ? 'IN' : 'OUT') : 'NONE');

/** The percentage of the home's consumption that doesn't come from the grid. */
export function ownShare({ home, grid }: EnergyNow) {
  if (!flows(home) || grid === undefined) return undefined;
  return Math.round(100 * (1 - Math.min(1, Math.max(0, grid) / home)));
}

/** The text key that describes the current energy flow. The first match is used. */
export function energyStory({ sun, grid, battery }: EnergyNow): string {
  const [shines, buys, sells] = [flows(sun), flows(grid) && grid > 0, flows(grid) && grid < 0];
  const [stores, gives] = [flows(battery) && battery > 0, flows(battery) && battery < 0];
  const stories: readonly (readonly [holds: boolean, story: string])[] = [
    [sun === undefined && grid === undefined, 'UNKNOWN'],
    [shines && sells, 'SUN_SELLS'],
    [shines && stores && !buys, 'SUN_STORES'],
    [shines && (buys || gives), 'SUN_HELPS'],
    [shines, 'SUN'],
    [gives && buys, 'BATTERY_HELPS'],
    [gives, 'BATTERY'],
  ];
  return stories.find(([holds]) => holds)?.[1] ?? 'GRID';
}
