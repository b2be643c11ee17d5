/*
 * Turns a row of the cookbook and an appliance type into the records for the recipe search and the
 * recipe page. readEntry works out the summary and the search facets; readMethod takes the
 * finished entry and adds ingredients, steps and cost from the same row. Both get their times from
 * cookingMinutes, so the total duration and the cooking time agree. Rows are only read, as one row
 * can serve several appliance types.
 */
import type { Recipe, RecipeIngredient, RecipeRecord, RecipeStep } from '../../../model/records/Recipe';
import { dietsOf, toleratedWith } from './diets';
import { BY_HAND, OCCASIONS, SEASONS, type ApplianceStep, type RecipeRow } from './RecipeRow';

/** A recipe for one type of appliance, with the values for the search. */
export interface Entry {
  type: string;
  row: RecipeRow;
  summary: Recipe;
  /**
   * Names such as OLIVE_OIL without their amounts, in the order of the row. Diets, intolerances
   * and the search by ingredient are all worked out from them.
   */
  ingredients: readonly string[];
  /** Text keys, like the values in a search request. */
  facets: Record<
    'courses' | 'mainIngredients' | 'countries' | 'occasions' | 'seasons' | 'diets' | 'intolerances',
    string[]
  >;
}

/**
 * Indexed by effort.difficulty and effort.cost, so those have to stay whole numbers from 0 to 2.
 */
const LEVELS = ['LOW', 'MEDIUM', 'HIGH'];
const IN_SECONDS = ['MW', 'BL', 'MB', 'HB', 'CH'];
/** Lower codes belong to a hob's built-in programs. */
const FIRST_HOB_CODE = 200;

/** The selectable numbers of portions. The ingredients are given for the first one. */
const portionsByType: Record<string, readonly [number, ...number[]] | undefined> = {
  OV: [4, 2, 6, 8],
  IH: [4, 8],
  REF: [4, 2, 6, 8],
};

/**
 * A fixed number in the row wins over the table, and a type without an entry gets 2, 1 and 4. The
 * first number is the default that readMethod reports, so the tuple type rules out an empty list.
 */
const portionsOf = ({ portions }: RecipeRow, type: string): readonly [number, ...number[]] =>
  portions ? [portions] : (portionsByType[type] ?? [2, 1, 4]);

export const applianceSteps = ({ steps }: RecipeRow) => steps.filter((step) => step !== BY_HAND);

/** On a hob larger amounts take a quarter longer. */
export const timeFor = ({ time }: ApplianceStep, type: string, portions = 4) =>
  type === 'IH' && portions > 4 ? Math.round(time * 1.25) : time;

/**
 * Each step is rounded before the sum: hob steps of 10 and 15 minutes for 8 portions give 13 + 19
 * = 32. Without portions, timeFor assumes 4 and adds nothing.
 */
function cookingMinutes(row: RecipeRow, type: string, portions?: number) {
  const total = applianceSteps(row).reduce((sum, step) => sum + timeFor(step, type, portions), 0);
  // Rounded up after adding, so two microwave steps of 45 seconds count as 2 minutes.
  return IN_SECONDS.includes(type) ? Math.ceil(total / 60) : total;
}

/**
 * "800 g POTATOES, SALT" becomes [800, g, POTATOES] and [SALT]. The name is the last word, so a
 * longer name needs underscores instead of spaces.
 */
const wordsOf = ({ ingredients }: RecipeRow) => ingredients.split(', ').map((line) => line.split(' '));
const namesOf = (row: RecipeRow) => wordsOf(row).flatMap((words) => words.slice(-1));

function readIngredient(words: readonly string[], index: number): RecipeIngredient {
  // "800 g" fills both, "1/2" only the quantity, and a bare SALT neither; the spreads below then
  // leave the property out.
  const [quantity, unit] = words.slice(0, -1);
  return {
    id: index + 1,
    title: `RECIPE.INGREDIENTS.${words.at(-1)}`,
    ...(quantity && { quantity }),
    ...(unit && { unit: `RECIPE.UNIT.${unit.toUpperCase()}` }),
  };
}

/**
 * The step is undefined for work by hand. Refrigerators and kettles return before that is checked,
 * so even their steps by hand carry the null fields.
 */
function settingsOf(step: ApplianceStep | undefined, type: string): RecipeStep {
  const { mode, time, temperature, power, probe, freezer, tarNix } = step ?? {};
  const cookingMode = mode && `RECIPES.COOKING_MODE.${mode}`;
  if (type === 'REF') return { time, temp_freezer: freezer ?? null, temp_tar_nix: tarNix ?? null };
  if (type === 'KT') {
    const infusion = time ?? null;
    // Undefined for a step by hand, which adds nothing when spread. A kettle's time appears only
    // as infusion time.
    const heat = step && { cookingMode, temperature, temperature_kivra7: temperature };
    return { ...heat, infusion_time_kivra5: infusion, infusion_time_kivra7: infusion };
  }
  if (!step) return {};
  return {
    cookingMode,
    cooking_mode: cookingMode,
    time,
    temperature: temperature ?? null,
    power,
    temperatureProbe: probe,
  };
}

const readSteps = ({ row, type }: Entry, portions?: number) =>
  row.steps.map((written, index): RecipeStep => {
    // A copy, so that the longer time for 8 portions doesn't end up in the shared row: 12 minutes
    // on a hob become 15 here.
    const step = written === BY_HAND ? undefined : { ...written, time: timeFor(written, type, portions) };
    // Steps by hand count too, so inserting a step shifts the text keys of those after it.
    const description = `RECIPE.${row.name}.STEP_${index + 1}`;
    return {
      id: index + 1,
      nStep: index + 1,
      description,
      descr: description,
      ...(step && { appliance: true, actionType: 'RECIPE.ACTION_TYPE.COOKING' }),
      ...settingsOf(step, type),
    };
  });

/**
 * The prefix "cookingTimex" with [4, 8] gives the properties cookingTimex4 and cookingTimex8.
 */
const perPortions = <Value>(prefix: string, portions: readonly number[], value: (portions: number) => Value) =>
  Object.fromEntries(portions.map((count) => [`${prefix}${count}`, value(count)]));

export function readEntry(row: RecipeRow, type: string): Entry {
  const [course, mainIngredient, country] = row.kind;
  const idRef = `${row.number}#${type}`;
  const ingredients = namesOf(row);
  // The result follows the order of the given names, not that of the row's tags.
  const tagged = <Name extends RecipeRow['tags'][number]>(names: readonly Name[]) =>
    names.filter((name) => row.tags.includes(name));
  // The duration includes the work by hand, the cookingTimex values don't. The row's number is a
  // string, so it is converted before adding: recipe 16 gets the hob code "216", not "20016".
  const summary = {
    idRef,
    title: `RECIPE.${idRef}.TITLE`,
    description: `RECIPE.${row.name}.DESCRIPTION`,
    course: `RECIPES.COURSE.${course}`,
    mainIngredient: `RECIPES.MAIN_INGREDIENT.${mainIngredient}`,
    difficulty: `RECIPES.DIFFICULTY.${LEVELS[row.effort.difficulty]}`,
    image: `images/recipe_${row.name}`,
    duration: row.effort.minutes + cookingMinutes(row, type),
    probe: applianceSteps(row).some(({ probe }) => probe !== undefined),
    steam: row.tags.includes('steam'),
    multilevel: row.tags.includes('multilevel'),
    ...perPortions('cookingTimex', portionsOf(row, type), (portions) => cookingMinutes(row, type, portions)),
    ...(type === 'IH' && { prCode: String(FIRST_HOB_CODE + Number(row.number)), prName: 'IOT_RECIPE' }),
  };
  const facets = {
    courses: [summary.course],
    mainIngredients: [summary.mainIngredient],
    countries: [`RECIPES.COUNTRY.${country}`],
    occasions: tagged(OCCASIONS).map((name) => `RECIPES.OCCASION.${name}`),
    seasons: tagged(SEASONS).map((name) => `RECIPES.SEASON.${name}`),
    diets: [...dietsOf(ingredients), ...tagged(['SPORTSMEN'])].map((name) => `RECIPES.COOKING_STYLE.${name}`),
    intolerances: toleratedWith(ingredients).map((name) => `RECIPES.INTOLERANCE.${name}`),
  };
  return { type, row, summary, ingredients, facets };
}

/** The details of a recipe that its summary doesn't contain. */
export function readMethod(entry: Entry): Partial<RecipeRecord> {
  const { row, type } = entry;
  const portions = portionsOf(row, type);
  const chops = applianceSteps(row).some(({ mode }) => mode === 'PESTO');
  return {
    cost: `RECIPES.COST.${LEVELS[row.effort.cost]}`,
    portions: portions[0],
    ingredients: wordsOf(row).map(readIngredient),
    steps: readSteps(entry),
    preparationTime: row.effort.minutes,
    cookingTime: cookingMinutes(row, type),
    ...perPortions('preparationTimex', portions, () => row.effort.minutes),
    ...(['KT', 'IH'].includes(type) && perPortions('stepsx', portions, (count) => readSteps(entry, count))),
    ...(type === 'BL' && { jugCompatibility: [chops ? '2' : '3'] }),
  };
}
