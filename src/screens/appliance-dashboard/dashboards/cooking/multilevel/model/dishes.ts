import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import type { RecipeRecord } from '@/services/model/records/Recipe';
import { convertMinutesToHHMM } from '../../../ovens/options/model/convertMinutesToHHMM';
import { ovenValues, type StepContext } from '../../detail/model/stepPrograms';

export const SHELVES = 4;

/** A recipe in the form that is sent with the command. */
export interface Dish {
  idRef: string;
  selectedPortions: number;
  /** Counted from 1. */
  level: number;
  /** Minutes. */
  duration: number;
}

type Chosen = RecipeRecord & Pick<Dish, 'selectedPortions'>;

/** The text key of the shelf at this index, from 0. */
export const shelfLabel = (place: number) =>
  place < SHELVES ? `OV.MULTI_LEVEL_FUNCTION.${place + 1}_POSITION_OVEN` : '';

export const titleOf = ({ idRef }: Dish) => translate(`RECIPE.${idRef}.TITLE`);

const defaultDuration = (recipe: Chosen) =>
  numberOf(recipe[`cookingTimex${recipe.selectedPortions}`] ?? recipe.cookingTime) ?? 0;

/** The dishes with their durations: the person's own (by index), else the recipe's. */
export const dishesOf = (session: readonly Chosen[], durations: Readonly<Record<number, number>> = {}): Dish[] =>
  session.map((recipe, place) => ({
    idRef: recipe.idRef,
    selectedPortions: recipe.selectedPortions,
    level: place + 1,
    duration: durations[place] ?? defaultDuration(recipe),
  }));

/** All dishes are put in together, so the program takes as long as the longest one. */
export const programDuration = (dishes: readonly Dish[]) => Math.max(0, ...dishes.map(({ duration }) => duration));

/** The recipes' temperatures for this kind of oven, in ascending order. */
export const temperaturesOf = (
  session: readonly RecipeRecord[],
  oven: Pick<StepContext, 'isVision' | 'cleaningType'>,
) =>
  session
    .flatMap(({ steps }) => steps?.map((step) => ovenValues(step, oven).temperature).find(Boolean) ?? [])
    .sort((one, other) => one - other);

/**
 * A dish's remaining minutes, calculated from those of the oven. If these are undefined, or while the oven preheats,
 * it's the dish's full duration.
 */
export function minutesLeftOf(dish: Dish, dishes: readonly Dish[], ovenMinutes: number | undefined) {
  const passed = ovenMinutes === undefined ? 0 : Math.max(0, programDuration(dishes) - ovenMinutes);
  return Math.max(0, dish.duration - passed);
}

export const timeLeftText = (minutes: number) => convertMinutesToHHMM(minutes) || '0m';

const isDish = (entry: unknown): entry is Dish =>
  typeof entry === 'object' && entry !== null && 'idRef' in entry && 'duration' in entry;

/** The dishes in a command that was sent, the longest first. */
export const dishesIn = (multiLevelRecipes: unknown): Dish[] =>
  Array.isArray(multiLevelRecipes)
    ? multiLevelRecipes.filter(isDish).sort((one, other) => other.duration - one.duration)
    : [];
