import { numberOf } from '@/app/core/units';
import type { RecipeRecord, RecipeStep } from '@/services/model/records/Recipe';
import { cleaningTypeOV } from '../../../ovens/model/vocabulary';
import { getPortions, LONGEST_MEAL_MS } from '../../model/recipeTimes';

/** The program settings of a recipe step. */
export interface StepProgram {
  /** A text key. */
  name?: string;
  /** Minutes, unless it `isInSeconds`. */
  cookingTime?: number;
  isInSeconds?: boolean;
  temperature?: number;
  probeTemperature?: number;
  power?: number;
  texture?: string;
}

/** What a step's settings depend on. */
export interface StepContext {
  applianceType?: string;
  isOnlyContent: boolean;
  isCooking: boolean;
  isVision?: boolean;
  cleaningType?: string;
  /** A kettle and a blender have one program for the whole recipe. */
  programData?: StepProgram;
}

const IN_SECONDS: readonly (string | undefined)[] = ['MW', 'MB', 'HB', 'CH'];

/** A step may have separate values for each kind of oven. */
export function ovenValues(
  step: RecipeStep,
  { isVision, cleaningType }: Pick<StepContext, 'isVision' | 'cleaningType'>,
) {
  const kind = isVision ? 'Vision' : cleaningType === cleaningTypeOV.PYRO ? 'Pyro' : 'Cata';
  return {
    cookingTime: numberOf(step[`time${kind}`] || step.time),
    temperature: numberOf(step[`temperature${kind}`] || step.temperature),
  };
}

export function stepProgramOf(step: RecipeStep, recipe: RecipeRecord, context: StepContext): StepProgram {
  const { applianceType: type, programData = {} } = context;
  const name = step.cookingMode || step.cooking_mode;
  if (IN_SECONDS.includes(type)) {
    const seconds = Number.parseInt(String(step.time), 10) || 0;
    const isInSeconds = seconds < 60;
    return { name, power: step.power, cookingTime: isInSeconds ? seconds : seconds / 60, isInSeconds };
  }
  if (type === 'KT') return { name: programData.name, temperature: programData.temperature };
  if (type === 'BL') return { cookingTime: programData.cookingTime, isInSeconds: true, texture: programData.texture };
  if (type === 'TO') return { name, cookingTime: recipe.cookingTimex1 || recipe.cookingTimex2 || undefined };
  return { name, ...ovenValues(step, context), probeTemperature: step.temperatureProbe, power: step.power };
}

/** Whether a step has a program to show. */
export function hasProgramCard(step: RecipeStep, { applianceType: type, isOnlyContent, isCooking }: StepContext) {
  if (isOnlyContent && (type === 'BL' || type === 'KT')) return false;
  return [
    step.actionType === 'RECIPE.ACTION_TYPE.COOKING',
    step.actionType === 'RECIPE.ACTION_TYPE.DATA_SENDING' && type !== 'IH' && !isCooking,
    step.cookingMode || step.cooking_mode || step.time,
    step.temperature_kivra7 && !isOnlyContent,
  ].some(Boolean);
}

/** How a step's time is counted where it's for one number of portions only. */
const UNITS_PER_MINUTE: Record<string, number | undefined> = { OV: 1, AF: 1, MAF: 1, MW: 60 };

/** The steps with the recipe's time for these portions. It can't be split among several programs. */
function timedFor(recipe: RecipeRecord, portions: number): readonly RecipeStep[] {
  const steps = recipe.steps ?? [];
  const [only, another] = cookingStepsOf(steps);
  const perMinute = UNITS_PER_MINUTE[recipe.idRef.split('#')[1] ?? ''];
  if (!only || another || !perMinute) return steps;

  const { time, timeCata, timePyro, timeVision } = only.step;
  const usual = Math.ceil(Number(time || timeCata || timePyro || timeVision) / perMinute);
  const minutesFor = (count: number) => numberOf(recipe[`cookingTimex${count}`]);
  const wanted = minutesFor(portions);
  if (!wanted || wanted === usual || !getPortions(recipe).map(minutesFor).includes(usual)) return steps;

  // Microwaves count in tens of seconds.
  const unit = perMinute > 1 ? 10 : 1;
  const scaled = <Time>(own: Time) => (own ? Math.ceil((Number(own) * wanted) / usual / unit) * unit : own);
  const times = {
    time: scaled(time),
    timeCata: scaled(timeCata),
    timePyro: scaled(timePyro),
    timeVision: scaled(timeVision),
  };
  return steps.map((step) => (step === only.step ? { ...step, ...times } : step));
}

/** The steps for this number of portions. Kettles' and hobs' recipes have separate ones. */
export const stepsFor = (recipe: RecipeRecord, portions: number) =>
  recipe[`stepsx${portions}`] ?? timedFor(recipe, portions);

/** The step to start now: during a meal the one after the last started, else the first. */
export function dueStep<Step extends { number: number }>(
  steps: readonly Step[],
  { number, at = 0 }: { number?: number; at?: number } = {},
  now: number,
) {
  const following = steps[steps.findIndex((step) => step.number === number) + 1];
  return (now - at < LONGEST_MEAL_MS && following) || steps[0];
}

/** The steps that run a program, each with its number in the recipe. */
export const cookingStepsOf = (steps: readonly RecipeStep[]) =>
  steps.flatMap((step, place) => (step.cookingMode || step.cooking_mode ? [{ step, number: place + 1 }] : []));
