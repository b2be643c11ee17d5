import type { RecipeRecord, RecipeStep } from './Recipe';

/** The step of an assisted recipe that a refrigerator sees through. */
export interface StepTimer {
  category: 'ASSISTED_RECIPE_STEP_ENDING';
  recipeId: string;
  recipeStepId?: number;
  recipeStep?: number;
  steps: readonly RecipeStep[];
  recipeDetail: RecipeRecord;
  temperature: null;
  temp_freezer: number | null;
  temp_tar_nix: number | null;
  /** Minutes. */
  time: RecipeStep['time'];
}

/** As the service keeps it while it runs. */
export interface RunningTimer {
  recipeId?: string;
  /** ISO 8601. */
  endsAt?: string;
  body?: Partial<StepTimer>;
}
