import { numberOf } from '@/app/core/units';
import { PLACES, type InverterReadings } from './readings';

/** Power in watts; what isn't known is left out. */
export interface EnergyNow {
  sun?: number;
  /** Taken from the grid; negative while it takes what is left over. */
  grid?: number;
  /** Into the battery; negative while that gives. */
  battery?: number;
  home?: number;
}

/** Less than this is the measuring itself. */
const NOISE_WATTS = 10;
export const flows = (watts: number | undefined): watts is number =>
  watts !== undefined && Math.abs(watts) > NOISE_WATTS;

/** Nothing where no phase is known. */
function totalOf(readings: readonly (string | undefined)[]) {
  const known = readings.map(numberOf).filter((watts) => watts !== undefined);
  return known.length > 0 ? known.reduce((sum, watts) => sum + watts, 0) : undefined;
}

export function energyNow(readings: InverterReadings): EnergyNow {
  const sun = totalOf(PLACES.map((place) => readings[`pvInput${place}Power`]));
  const grid = totalOf(PLACES.map((place) => readings[`gridPhase${place}Power`]));
  const [volts, amperes] = [numberOf(readings.batteryVoltage), numberOf(readings.batteryCurrent)];
  const battery = volts === undefined || amperes === undefined ? undefined : volts * amperes;
  // What comes in and isn't stored is used. Readings that were taken at two moments may miss by a little.
  const home = sun === undefined || grid === undefined ? undefined : Math.max(0, sun + grid - (battery ?? 0));
  return { sun, grid, battery, home };
}

/** Which way the energy of a node goes, as the last part of a text's key. */
export const wayOf = (inflow: number | undefined) => (flows(inflow) ? (inflow > 0 ? 'IN' : 'OUT') : 'NONE');

/** The part of what the home uses that doesn't come from the grid, in per cent. */
export function ownShare({ home, grid }: EnergyNow) {
  if (!flows(home) || grid === undefined) return undefined;
  return Math.round(100 * (1 - Math.min(1, Math.max(0, grid) / home)));
}

/** The first that holds tells what goes on. */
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
