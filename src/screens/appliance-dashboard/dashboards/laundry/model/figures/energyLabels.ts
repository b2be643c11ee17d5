// Efficiency levels from 1 to 5 (best); 0 means unknown.

type Values = Readonly<Record<string, unknown>>;

export const toLevel = (value: number) => Math.min(5, Math.max(1, Math.round(value)));

const COLD_WATER = 15;
const DEGREES_A_LEVEL = 15;
const MINUTES_A_LEVEL = 180;

/**
 * Mainly depends on the temperature, a little on the duration. `contribution` is the weight of the difference from the
 * default temperature.
 */
export function calculateEnergyLabel(minutes: number, contribution: number, defaultTemp: number, chosenTemp: number) {
  if (!(minutes > 0)) return 0;
  const degrees = defaultTemp + (chosenTemp - defaultTemp) * (contribution || 1);
  return toLevel(6 - Math.max(0, degrees - COLD_WATER) / DEGREES_A_LEVEL - minutes / MINUTES_A_LEVEL);
}

/** Some dryers count the same levels from 12. */
const byDryLevel: Readonly<Record<string, number | undefined>> = { 1: 5, 2: 4, 3: 4, 4: 3, 12: 5, 13: 4, 14: 4, 15: 3 };

/**
 * Drier levels and longer times get a lower rating. Eco programs get a better one, as they dry slowly at a low
 * temperature.
 */
export function calculateEnergyLabelTD(dryLevel: unknown, dryTime: unknown, programName = '') {
  const level = Number(dryTime) > 0 ? 5.5 - Number(dryTime) / 60 : byDryLevel[String(dryLevel)];
  return level === undefined ? 0 : toLevel(level + Number(programName.includes('ECO')));
}

const CLASSES = ['E', 'D', 'C', 'B', 'A'];

/**
 * Uses the program's energy class in the cloud's table, or else its own label. Each option that needs heat lowers it by
 * one.
 */
export function energyEfficiencyDWfunction(
  programs: readonly unknown[] | undefined,
  command: { programName?: string; parameters?: Values; ancillaryParameters?: Values } = {},
) {
  const { programName, parameters = {}, ancillaryParameters = {} } = command;
  const listed = (programs as readonly Values[] | undefined)?.find((row) => row?.programName === programName);
  const own = CLASSES.indexOf(String(listed?.energyLabel)) + 1 || Number(ancillaryParameters.energyLabel);
  if (!own) return 0;
  const countOn = (...options: string[]) => options.filter((name) => Number(parameters[name]) > 0).length;
  return toLevel(own - countOn('extraDry', 'hygiene', 'powerWash', 'express') + countOn('halfLoad'));
}
