// Levels of efficiency go from 1 to 5, the best; 0 is "unknown".

type Values = Readonly<Record<string, unknown>>;

export const toLevel = (value: number) => Math.min(5, Math.max(1, Math.round(value)));

const COLD_WATER = 15;
const DEGREES_A_LEVEL = 15;
const MINUTES_A_LEVEL = 180;

/** Heating the water costs most, time a little. `contribution` weighs the degrees above or below the proposed ones. */
export function calculateEnergyLabel(minutes: number, contribution: number, defaultTemp: number, chosenTemp: number) {
  if (!(minutes > 0)) return 0;
  const degrees = defaultTemp + (chosenTemp - defaultTemp) * (contribution || 1);
  return toLevel(6 - Math.max(0, degrees - COLD_WATER) / DEGREES_A_LEVEL - minutes / MINUTES_A_LEVEL);
}

const byDryLevel: Readonly<Record<string, number | undefined>> = { 1: 5, 2: 4, 3: 4, 4: 3 };

/** The drier and the longer, the dearer. Eco programs take their time at low heat. */
export function calculateEnergyLabelTD(dryLevel: unknown, dryTime: unknown, programName = '') {
  const level = Number(dryTime) > 0 ? 5.5 - Number(dryTime) / 60 : byDryLevel[String(dryLevel)];
  return level === undefined ? 0 : toLevel(level + Number(programName.includes('ECO')));
}

const CLASSES = ['E', 'D', 'C', 'B', 'A'];

/** By the class that the cloud's table gives the program, else by its own label. Each option that adds heat costs one. */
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
