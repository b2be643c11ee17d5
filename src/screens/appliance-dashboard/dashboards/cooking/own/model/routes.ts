import type { OwnRecipe } from '@/services/model/records/Recipe';

export interface AddRecipeParams {
  /** Undefined for a new recipe. */
  id?: string | number;
  /** The recipe is stored in the oven, or will be if it's new. */
  isEditingJollyFunction?: boolean;
}

declare module '@/app/core/Routes' {
  interface Routes {
    AddRecipe: AddRecipeParams;
    /** Shows the recipe from the store, as `data` may be outdated. */
    RecipeCustomDetail: { id: string; title?: string; data?: OwnRecipe };
  }
}

declare module '@/screens/appliance-dashboard/model/routes' {
  interface DashboardParams {
    /** A recipe has just been sent to the oven for storing. */
    savingJollyFunction?: boolean;
  }
}
