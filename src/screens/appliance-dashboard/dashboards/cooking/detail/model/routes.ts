import type { CookingParams } from '../../../hobs/model/routes';

export interface RecipeDetailParams extends Partial<CookingParams> {
  /**
   * The recipe's `idRef`. Notices and hobs pass it as `recipeId`; without either, the last requested recipe is shown.
   */
  id?: string;
  macAddress?: string;
  /** It was found by photographed ingredients. */
  fromSaC?: boolean;

  /** Opened from multilevel cooking: to add the recipe, to replace a chosen one, or only to read it. */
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
