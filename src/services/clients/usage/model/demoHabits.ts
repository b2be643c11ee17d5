/*
 * Supplies the lists of programs from which cycles are generated, chosen by appliance type. The
 * order of the entries matters, because `pastCycles` picks from the front of a list more often.
 * Types without a list of their own get the washing programs.
 */
import type { Habit } from './cycles';

/** The minutes and the temperature of each program. */
const habits = (family: string, programs: Record<string, [minutes?: number, temperature?: number]>): Habit[] =>
  Object.entries(programs).map(([name, [minutes, temperature]]) => ({
    programName: `PROGRAMS.${family}.${name}`,
    minutes,
    temperature,
  }));

/**
 * The recipes share a program and a course, so only the title tells them apart when uses are
 * counted.
 */
export const ovenRecipes: readonly Habit[] = [
  { title: 'RECIPE.100#OV.TITLE', mainIngredient: 'RECIPES.MAIN_INGREDIENT.MEAT' },
  { title: 'RECIPE.01#OV.TITLE', mainIngredient: 'RECIPES.MAIN_INGREDIENT.FISH' },
].map((recipe) => ({ programName: 'PROGRAMS.OV.FAN', course: 'RECIPES.COURSE.SECOND_COURSE', ...recipe }));

/**
 * The number 13 gives the code 213, by which `programStatistics` counts a recipe separately.
 */
export const hobHabits: readonly Habit[] = [
  ...habits('IH', {
    IOT_STANDARD_BOILING: [],
    IOT_STANDARD_PAN_FRYING: [],
    IOT_STANDARD_MANUAL: [],
    IOT_STANDARD_SIMMERING: [],
  }),
  ...[13, 16, 12].map((number) => ({ programName: `RECIPE.${number}#IH.TITLE`, prCode: String(200 + number) })),
];

/**
 * Also the fallback for unknown types, so it must not be empty if those are to have any cycles.
 */
const washing = habits('WM_WD', {
  MIXED: [75, 40],
  DARK_COLOURS: [80, 30],
  RESISTANT_COTTON: [150, 60],
  CARE_14: [14, 20],
  DELICATES: [50, 30],
  BEDDING: [110, 60],
});

/**
 * An empty pair leaves the minutes and temperature undefined. The `undefined` in the type keeps
 * the fallback in `demoHabits` meaningful to the compiler.
 */
const byType: Readonly<Record<string, readonly Habit[] | undefined>> = {
  TD: habits('TD', { ECO_COTTON: [160], MIXED: [95], TOWELS: [130], DELICATES: [60], SHIRTS: [45] }),
  DW: habits('DW', { ECO: [210], AUTO_CARE: [130], DAILY_59: [59], INTENSIVE: [150], GLASS: [85] }),
  OV: [...habits('OV', { FAN: [], CONVENTIONAL: [], PIZZA: [], GRILL: [], BREAD: [] }), ...ovenRecipes],
  IH: hobHabits,
  MW: habits('MW', { REHEAT: [], MICROWAVE: [], DEFROST: [], POPCORN: [] }),
  KT: habits('KT', { BLACK_TEA: [], COFFEE: [], GREEN_TEA: [], HERBAL_TEA: [] }),
  TO: habits('TO', { TOAST: [], FROZEN_BREAD: [], BAGEL: [], CROISSANTS: [] }),
  WH: habits('WH', { ECO: [], NORMAL: [], MAX: [], BPS: [] }),
};

/** The programs that are used with a type of appliance in the demo, the most frequent first. */
export const demoHabits = (type: string) => byType[type] ?? washing;
