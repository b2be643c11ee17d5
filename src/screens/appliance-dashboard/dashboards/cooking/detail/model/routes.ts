import type { CookingParams } from '../../../hobs/model/routes';

export interface RecipeDetailParams extends Partial<CookingParams> {
  /** The recipe's `idRef`. Notices and hobs call it `recipeId`; without either it's the one asked for last. */
  id?: string;
  macAddress?: string;
  /** It was found by photographed ingredients. */
  fromSaC?: boolean;

  /** It's looked at as one of several dishes: to add it, to put it in the place of one, or only to read it. */
  fromMultilevelCookingSelectionRecipes?: boolean;
  isRecipeMultiLevelCookingAlreadySelected?: boolean;
  indexToModifyMultilevelCooking?: number;
  noAddRecipeToMultilevelCookingSession?: boolean;
}

declare module '@/app/core/Routes' {
  interface Routes {
    RecipeDetail: RecipeDetailParams;
  }
}
