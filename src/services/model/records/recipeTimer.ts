import type { RecipeRecord, RecipeStep } from './Recipe';

/** A step of an assisted recipe for which a refrigerator runs a timer. */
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

/** The service's record of a running timer. */
export interface RunningTimer {
  recipeId?: string;
  /** ISO 8601. */
  endsAt?: string;
  body?: Partial<StepTimer>;
}
