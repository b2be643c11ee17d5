import type { OwnRecipe } from '@/services/model/records/Recipe';

export interface AddRecipeParams {
  /** Without one it begins a new recipe. */
  id?: string | number;
  /** The oven keeps it, or is to keep the new one. */
  isEditingJollyFunction?: boolean;
}

declare module '@/app/core/Routes' {
  interface Routes {
    AddRecipe: AddRecipeParams;
    /** It shows the stored recipe: `data` may be older than an edit. */
    RecipeCustomDetail: { id: string; title?: string; data?: OwnRecipe };
  }
}

declare module '@/screens/appliance-dashboard/model/routes' {
  interface DashboardParams {
    /** A recipe has just been given to the oven to keep. */
    savingJollyFunction?: boolean;
  }
}
