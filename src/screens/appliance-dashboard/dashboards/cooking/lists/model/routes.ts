import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    Recipes: { isJollySection?: boolean; isOwnSection?: boolean };
    KsdaRecipesScreen: NoParams;
    RefrigeratorGroupedRecipes: NoParams;
    AllRecipes: {
      /** Shows the recipes found by photographed ingredients. */
      isSnapAndCook?: boolean;
      /** The search request has already been sent. */
      fromFiltersPage?: boolean;
    };
    AllFavoriteRecipes: NoParams;
    AllVideoRecipes: NoParams;
    AllSeasonalRecipes: NoParams;
    FiltersPage: {
      fromMultiLevelCookingScreen?: boolean;
      isSnapAndCook?: boolean;
      /** "Keep this filter" is on by default. */
      remembers?: boolean;
    };
    NewSeasonalRecipes: { applianceId?: string };
  }
}
