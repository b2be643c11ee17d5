/*
 * Builds sample recipes and chooses the list for an appliance type.
 */
import type { Recipe } from '../model/records/Recipe';
import { kitchenRecipesOf } from './kitchen-recipes/kitchenRecipes';

/**
 * The number selects one of two pictures per type: 100 is over 50 and gives recipe1_ov.jpg, 01
 * gives recipe2_ov.jpg. Fields in more come last, so they replace the defaults.
 */
const recipe = (number: string, type: string, duration: number, more: Partial<Recipe> = {}): Recipe => ({
  idRef: `${number}#${type}`,
  title: `RECIPE.${number}#${type}.TITLE`,
  difficulty: 'RECIPES.DIFFICULTY.LOW',
  course: 'RECIPES.COURSE.SECOND_COURSE',
  duration,
  image: `images/recipe${Number(number) > 50 ? 1 : 2}_${type.toLowerCase()}.jpg`,
  ...more,
});

export const demoRecipes = {
  OV: [recipe('100', 'OV', 45), recipe('01', 'OV', 35)],
  IH: [
    recipe('12', 'IH', 25, { prCode: '12', cookingTimex4: 20, cookingTimex8: 28 }),
    recipe('60', 'IH', 40, { prCode: '14', cookingTimex4: 35, cookingTimex8: 45 }),
  ],
};

export function demoRecipesOf(applianceType?: string): Recipe[] {
  const own = applianceType === 'OV' ? demoRecipes.OV : kitchenRecipesOf(applianceType);
  // A type without recipes of its own gets the IH list, so the result is never empty.
  return own.length > 0 ? own : demoRecipes.IH;
}

/** The recipes that were cooked last. */
export const demoRecipeHistoryMock = { total: 2, history: demoRecipes.OV };
