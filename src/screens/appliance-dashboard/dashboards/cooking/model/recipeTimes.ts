import { HOUR_MS, hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { kSDASeries } from '@/appliances/model/series';
import type { RecipeRecord } from '@/services/model/records/Recipe';

/** What was chosen or started earlier belongs to another meal. */
export const LONGEST_MEAL_MS = 12 * HOUR_MS;

type Given = RecipeRecord | null | undefined;

const notAvailable = () => translate('GLOBALS.GENERAL.N_A');

/** The portion sizes that a recipe supports, in ascending order. */
export const getPortions = (recipe: Given): number[] =>
  Object.entries(recipe ?? {})
    .filter(([name, value]) => name.includes('preparationTimex') && value !== null)
    .map(([name]) => Number(/\d+/.exec(name)?.[0]))
    .filter(Number.isFinite)
    .sort((one, other) => one - other);

/** "1h 20m". A text that isn't a number of minutes stays as it is. */
export function recipeTimeText(time: number | string | null | undefined) {
  const minutes = numberOf(time);
  return minutes === undefined ? time || notAvailable() : hoursAndMinutes(minutes);
}

export function preparationText(recipe: Given, portions: number) {
  const own = recipe?.[`preparationTimex${portions}`];
  return recipeTimeText(own === 0 ? own : own || recipe?.preparationTime || undefined);
}

/** The preparation time as text. For a kettle it's the brewing time. */
export const getPreparationTime = (
  recipe: Given,
  portions: number,
  applianceType: string | undefined,
  _unused?: unknown,
  infusionTime?: number | null,
) =>
  applianceType === 'KT'
    ? translate('COOKBOOK.INFUSION', { preparation_time: recipeTimeText(infusionTime) })
    : translate('COOKBOOK.PREPARATION', { preparation_time: preparationText(recipe, portions) });

export function getInfusioneTime(recipe: Given, portions: number, series: string | undefined) {
  const field = series === kSDASeries.KIVRA_7 ? 'infusion_time_kivra7' : 'infusion_time_kivra5';
  const infusing = recipe?.[`stepsx${portions}`]?.find((step) => step[field] != null);
  return infusing?.[field] || recipe?.[`preparationTimex${portions}`];
}

/** A cooking time of 0 is only valid for hand blenders. */
export function getCookingTime(recipe: Given, portions: number, applianceType: string | undefined) {
  const minutes = recipe?.[`cookingTimex${portions}`];
  if (applianceType === 'HB' && minutes === 0) return minutes;
  return minutes || recipe?.cookingTime || notAvailable();
}
