/*
 * Turns short rows of food, mode and time into a flat list of dishes for guided cooking on a hob,
 * once, when the module loads. Each dish gets the heating, power and sensor of its mode, so a
 * change in `hobModes` reaches all dishes cooked that way. Searches go by food and mode together,
 * as one food can be cooked in several ways.
 */
import type { Doneness } from './Doneness';

interface HobMode {
  /** The power level and minutes for heating the pan, oil or water. `power` is the level for cooking. */
  heating: readonly [power: number, minutes: number];
  power: number;
  /** The temperature that the zone's sensor keeps, and the id of the algorithm for it. */
  sensor?: { temperature: number; algorithm: number; isNeeded?: boolean };
  /**
   * Set for POACHING, so each row with that mode needs a `core`: 74 for chicken breast, 60 for
   * salmon.
   */
  needsProbe?: boolean;
}

export const hobModes = {
  PAN_FRYING: { heating: [8, 2], power: 6, sensor: { temperature: 180, algorithm: 2 } },
  GRILLING: { heating: [9, 3], power: 7, sensor: { temperature: 220, algorithm: 3 } },
  DEEP_FRYING: { heating: [9, 8], power: 7, sensor: { temperature: 175, algorithm: 4, isNeeded: true } },
  BOILING: { heating: [9, 7], power: 6, sensor: { temperature: 100, algorithm: 1 } },
  SIMMERING: { heating: [7, 5], power: 3 },
  POACHING: { heating: [7, 5], power: 2, needsProbe: true },
} satisfies Record<string, HobMode>;

export interface HobDish extends HobMode {
  category: string;
  food: string;
  mode: string;
  minutes: number;
  /** The core temperature at which it's done. Without one no probe is used. */
  core?: number;
  /**
   * If no level is chosen, the dish's own `core` and `minutes` count. For ENTRECOTE they equal
   * MEDIUM: 60 and 8.
   */
  levels?: Doneness;
}

type Row = [food: string, mode: keyof typeof hobModes, minutes: number, core?: number, levels?: Doneness];

/**
 * Keep the most done level last: `doneAt` falls back to the last one.
 */
const steak: Doneness = {
  RARE: { core: 50, minutes: 4 },
  MEDIUM_RARE: { core: 55, minutes: 6 },
  MEDIUM: { core: 60, minutes: 8 },
  WELL_DONE: { core: 70, minutes: 11 },
};
/**
 * There is no RARE here, so `doneAt` answers it with WELL_DONE: 70 and 9 minutes.
 */
const cutlet: Doneness = { MEDIUM: { core: 60, minutes: 6 }, WELL_DONE: { core: 70, minutes: 9 } };

const byCategory: Record<string, Row[]> = {
  MEAT: [
    ['ENTRECOTE', 'PAN_FRYING', 8, 60, steak],
    ['ENTRECOTE', 'GRILLING', 8, 60, steak],
    ['LAMB_CUTLET', 'PAN_FRYING', 6, 60, cutlet],
    ['LAMB_CUTLET', 'GRILLING', 6, 60, cutlet],
    ['BURGER', 'PAN_FRYING', 12, 71],
    ['BURGER', 'GRILLING', 10, 71],
    ['CHICKEN_BREAST', 'PAN_FRYING', 14, 74],
    ['CHICKEN_BREAST', 'POACHING', 20, 74],
    ['STEW', 'SIMMERING', 120],
  ],
  FISH: [
    ['SALMON', 'PAN_FRYING', 8, 60],
    ['SALMON', 'POACHING', 12, 60],
    ['COD', 'PAN_FRYING', 7, 63],
    ['COD', 'DEEP_FRYING', 6],
    ['PRAWNS', 'PAN_FRYING', 4],
    ['PRAWNS', 'BOILING', 3],
  ],
  VEGETABLES: [
    ['POTATOES', 'BOILING', 20],
    ['POTATOES', 'PAN_FRYING', 22],
    ['POTATOES', 'DEEP_FRYING', 9],
    ['BROCCOLI', 'BOILING', 4],
    ['PEPPERS', 'PAN_FRYING', 9],
    ['PEPPERS', 'GRILLING', 8],
  ],
  STAPLES: [
    ['PASTA', 'BOILING', 10],
    ['RICE', 'SIMMERING', 14],
    ['EGGS', 'BOILING', 7],
    ['EGGS', 'PAN_FRYING', 3],
  ],
};

/**
 * The spread copies only the top level, so dishes with the same mode share its `heating` and
 * `sensor` objects; changing one in place would change them all.
 */
export const hobDishes: readonly HobDish[] = Object.entries(byCategory).flatMap(([category, rows]) =>
  rows.map(([food, mode, minutes, core, levels]) => ({
    ...hobModes[mode],
    category,
    food,
    mode,
    minutes,
    core,
    levels,
  })),
);

/**
 * Undefined for an unknown pair. The category isn't compared, so a food and mode listed under two
 * categories would only be found in the first.
 */
export const findHobDish = (food?: string, mode?: string) =>
  hobDishes.find((dish) => dish.food === food && dish.mode === mode);
