import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import type { RecipeRecord } from '@/services/model/records/Recipe';
import { convertMinutesToHHMM } from '../../../ovens/options/model/convertMinutesToHHMM';

export const SHELVES = 4;

/** A recipe as it travels with the command. */
export interface Dish {
  idRef: string;
  selectedPortions: number;
  /** Counted from 1. */
  level: number;
  /** Minutes. */
  duration: number;
}

type Chosen = RecipeRecord & Pick<Dish, 'selectedPortions'>;

/** The key of the words for the shelf at this place, from 0. */
export const shelfLabel = (place: number) =>
  place < SHELVES ? `OV.MULTI_LEVEL_FUNCTION.${place + 1}_POSITION_OVEN` : '';

export const titleOf = ({ idRef }: Dish) => translate(`RECIPE.${idRef}.TITLE`);

const defaultDuration = (recipe: Chosen) =>
  numberOf(recipe[`cookingTimex${recipe.selectedPortions}`] ?? recipe.cookingTime) ?? 0;

/** Every dish has a duration: the person's own, by its place, else its recipe's. */
export const dishesOf = (session: readonly Chosen[], durations: Readonly<Record<number, number>> = {}): Dish[] =>
  session.map((recipe, place) => ({
    idRef: recipe.idRef,
    selectedPortions: recipe.selectedPortions,
    level: place + 1,
    duration: durations[place] ?? defaultDuration(recipe),
  }));

/** All go in together, so the oven runs as long as the slowest needs. */
export const programDuration = (dishes: readonly Dish[]) => Math.max(0, ...dishes.map(({ duration }) => duration));

/** The temperatures that the recipes ask for, the lowest first. */
export const temperaturesOf = (session: readonly RecipeRecord[]) =>
  session
    .flatMap(({ steps }) => steps?.find(({ temperature }) => temperature)?.temperature ?? [])
    .sort((one, other) => one - other);

/** How long a dish still needs while the oven has so many minutes to go. Without those, or while it preheats, its whole time. */
export function timeLeftText(dish: Dish, dishes: readonly Dish[], ovenMinutes: number | undefined) {
  const passed = ovenMinutes === undefined ? 0 : Math.max(0, programDuration(dishes) - ovenMinutes);
  return convertMinutesToHHMM(dish.duration - passed) || '0m';
}

const isDish = (entry: unknown): entry is Dish =>
  typeof entry === 'object' && entry !== null && 'idRef' in entry && 'duration' in entry;

/** The dishes of a command that has been sent, the slowest first. */
export const dishesIn = (multiLevelRecipes: unknown): Dish[] =>
  Array.isArray(multiLevelRecipes)
    ? multiLevelRecipes.filter(isDish).sort((one, other) => other.duration - one.duration)
    : [];
