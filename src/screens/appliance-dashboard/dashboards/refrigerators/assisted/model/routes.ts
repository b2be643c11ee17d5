export interface AssistedRecipeParams {
  id: string;
}

declare module '@/app/core/Routes' {
  interface Routes {
    AssistedRecipeDetail: AssistedRecipeParams;
    /** Without a `step`, counted from 1, it opens where the recipe's timer stands. */
    AssistedRecipesWalkthrough: AssistedRecipeParams & { step?: number };
  }
}
