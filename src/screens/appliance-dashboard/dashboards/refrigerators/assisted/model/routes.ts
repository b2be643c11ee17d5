export interface AssistedRecipeParams {
  id: string;
}

declare module '@/app/core/Routes' {
  interface Routes {
    AssistedRecipeDetail: AssistedRecipeParams;
    /**
     * Without a `step` (counted from 1) it opens at the step of the recipe's timer, or else after the step with the id
     * `after`.
     */
    AssistedRecipesWalkthrough: AssistedRecipeParams & { activeApplianceId?: string; step?: number; after?: number };
  }
}
