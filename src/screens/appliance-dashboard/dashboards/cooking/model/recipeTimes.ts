import { translate } from '@/app/core/translate';
import { kSDASeries } from '@/appliances/model/series';
import type { RecipeRecord } from '@/services/model/records/Recipe';

type Given = RecipeRecord | null | undefined;

const notAvailable = () => translate('GLOBALS.GENERAL.N_A');

/** The numbers of portions that a recipe is written for, the smallest first. */
export const getPortions = (recipe: Given): number[] =>
  Object.entries(recipe ?? {})
    .filter(([name, value]) => name.includes('preparationTimex') && value !== null)
    .map(([name]) => Number(/\d+/.exec(name)?.[0]))
    .filter(Number.isFinite)
    .sort((one, other) => one - other);

/** The bare value of `getPreparationTime`. */
export const preparationMinutes = (recipe: Given, portions: number) =>
  recipe?.[`preparationTimex${portions}`] ?? (recipe?.preparationTime || notAvailable());

/** For a kettle it tells how long the drink has to draw. */
export const getPreparationTime = (
  recipe: Given,
  portions: number,
  applianceType: string | undefined,
  _unused?: unknown,
  infusionTime?: number | null,
) =>
  applianceType === 'KT'
    ? translate('OV.RECIPE_DETAIL.INFUSION_TIME', { preparation_time: infusionTime ?? notAvailable() })
    : translate('OV.RECIPE_DETAIL.PREPARATION_TIME', { preparation_time: preparationMinutes(recipe, portions) });

export function getInfusioneTime(recipe: Given, portions: number, series: string | undefined) {
  const field = series === kSDASeries.KIVRA_7 ? 'infusion_time_kivra7' : 'infusion_time_kivra5';
  const infusing = recipe?.[`stepsx${portions}`]?.find((step) => step[field] !== null);
  return infusing?.[field] || recipe?.[`preparationTimex${portions}`];
}

/** Only with a hand blender is there a dish that cooks for no time at all. */
export function getCookingTime(recipe: Given, portions: number, applianceType: string | undefined) {
  const minutes = recipe?.[`cookingTimex${portions}`];
  if (applianceType === 'HB' && minutes === 0) return minutes;
  return minutes || recipe?.cookingTime || notAvailable();
}
