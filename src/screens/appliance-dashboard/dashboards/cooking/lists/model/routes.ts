import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    Recipes: { isJollySection?: boolean; isOwnSection?: boolean };
    KsdaRecipesScreen: NoParams;
    RefrigeratorGroupedRecipes: NoParams;
    AllRecipes: {
      /** The recipes for the ingredients that were photographed. */
      isSnapAndCook?: boolean;
      /** The search has been sent already. */
      fromFiltersPage?: boolean;
    };
    AllFavoriteRecipes: NoParams;
    AllVideoRecipes: NoParams;
    AllSeasonalRecipes: NoParams;
    FiltersPage: {
      fromMultiLevelCookingScreen?: boolean;
      isSnapAndCook?: boolean;
      /** The choice is kept for the appliance, unless the person says otherwise. */
      remembers?: boolean;
    };
    NewSeasonalRecipes: { applianceId?: string };
  }
}
