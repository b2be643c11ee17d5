/*
 * Expands short rows, grouped by technique, into the list of dishes for guided cooking in an oven.
 * Technique and food together identify a dish: the search compares both and the id joins them, so
 * BEEF can be in ROASTING and in SLOW_COOKING with its own program, time and core temperature.
 * Titles go by that id, but pictures by the food alone, so they are shared between techniques.
 */
import type { Doneness } from './Doneness';

export interface OvenDish {
  technique: string;
  food: string;
  /** The key of the program. */
  program: string;
  /**
   * The oven's, not the food's: BEEF is roasted at 190 until its core has reached 60.
   */
  temperature: number;
  minutes: number;
  /** Counted from the bottom. */
  shelf: number;
  accessory: 'GRID' | 'TRAY' | 'DISH' | 'TIN' | 'STEAM_TRAY';
  /** The core temperature at which it's done. Without one no probe is used. */
  core?: number;
  levels?: Doneness;
}

/**
 * Read by position in `ovenDishes`. Temperature, minutes and shelf are all plain numbers, so the
 * compiler wouldn't notice if two of them were swapped.
 */
type Row = [food: string, program: string, temperature: number, minutes: number, shelf: number, ...Rest];
type Rest = [accessory: OvenDish['accessory'], core?: number, levels?: Doneness];

/**
 * MEDIUM repeats the 60 and 55 of the roasting row, which count if no level is chosen.
 */
const beef: Doneness = {
  RARE: { core: 50, minutes: 40 },
  MEDIUM_RARE: { core: 55, minutes: 48 },
  MEDIUM: { core: 60, minutes: 55 },
  WELL_DONE: { core: 70, minutes: 75 },
};
/**
 * Starts at MEDIUM_RARE. For RARE `doneAt` takes the last level, WELL_DONE: 72 and 100 minutes.
 */
const lamb: Doneness = {
  MEDIUM_RARE: { core: 57, minutes: 65 },
  MEDIUM: { core: 63, minutes: 80 },
  WELL_DONE: { core: 72, minutes: 100 },
};

const byTechnique: Record<string, Row[]> = {
  ROASTING: [
    ['BEEF', 'ROAST_MEAT', 190, 55, 2, 'GRID', 60, beef],
    ['LAMB', 'ROAST_MEAT', 180, 80, 2, 'GRID', 63, lamb],
    ['PORK', 'ROAST_MEAT', 180, 75, 2, 'GRID', 68],
    ['POULTRY', 'FAN_GRILL', 190, 70, 2, 'GRID', 78],
    ['FISH', 'FISH', 190, 25, 3, 'TRAY', 63],
    ['VEGETABLES', 'VEGETABLES', 200, 35, 3, 'TRAY'],
  ],
  BAKING: [
    ['BREAD', 'BREAD', 220, 40, 2, 'TRAY', 94],
    ['PASTA', 'CONVENTIONAL', 190, 40, 2, 'DISH', 75],
    ['PIZZA', 'PIZZA', 230, 12, 1, 'TRAY'],
    ['CAKE', 'CAKE', 170, 45, 2, 'TIN'],
    ['TART', 'GORVA_BAKE', 180, 40, 1, 'TIN'],
  ],
  SLOW_COOKING: [
    ['BEEF', 'SLOW_COOKING', 120, 300, 2, 'DISH', 90],
    ['LAMB', 'SLOW_COOKING', 120, 300, 2, 'DISH', 88],
    ['PORK', 'SLOW_COOKING', 120, 420, 2, 'DISH', 92],
  ],
  GRILLING: [
    ['POULTRY', 'GRILL', 220, 25, 4, 'GRID'],
    ['FISH', 'GRILL', 220, 10, 4, 'TRAY'],
    ['VEGETABLES', 'GRILL', 230, 14, 4, 'TRAY'],
  ],
  STEAMING: [
    ['POULTRY', 'STEAM_ROAST', 180, 65, 2, 'GRID', 78],
    ['FISH', 'FULL_STEAM', 85, 14, 3, 'STEAM_TRAY'],
    ['VEGETABLES', 'FULL_STEAM', 100, 12, 3, 'STEAM_TRAY'],
  ],
};

export const ovenDishes: readonly OvenDish[] = Object.entries(byTechnique).flatMap(([technique, rows]) =>
  rows.map(([food, program, temperature, minutes, shelf, accessory, core, levels]) => {
    // The rows name programs without their prefix: 'ROAST_MEAT' becomes 'PROGRAMS.OV.ROAST_MEAT'.
    return { technique, food, program: `PROGRAMS.OV.${program}`, temperature, minutes, shelf, accessory, core, levels };
  }),
);

/** The id under which a person's own cooking time is stored. */
export const ovenDishId = ({ technique, food }: Pick<OvenDish, 'technique' | 'food'>) => `${technique}_${food}`;

/**
 * Undefined if the pair isn't in the table, for example GRILLING with BEEF.
 */
export const findOvenDish = (technique?: string, food?: string) =>
  ovenDishes.find((dish) => dish.technique === technique && dish.food === food);

/** The text key of its name, and the URL of its picture. */
export const ovenDishCard = (dish: Pick<OvenDish, 'technique' | 'food'>) => ({
  title: `GUIDED.OV.${ovenDishId(dish)}`,
  image: `images/GUIDED.${dish.food}`,
});
