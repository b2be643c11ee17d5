/*
 * Builds the request that starts a recipe step's timer, combining the appliance's base payload
 * with the recipe, the step and the temperature to set. It sends nothing itself and doesn't check
 * whether the appliance supports the temperature, so the caller has to drop `parameters` if it
 * doesn't.
 */
import type { Appliance } from '@/appliances/model/Appliance';
import type { AssistedRecipeTimerRequest } from '@/appliances/model/AssistedRecipeTimerRequest';
import type { RecipeRecord, RecipeStep } from '@/services/model/records/Recipe';
import { getRefPayload } from '../getRefPayload';
import { settingOf } from './model/recipeSteps';

export function getRecipeTimerRequest(
  appliance: Pick<Appliance, 'macAddress' | 'applianceTypeName'>,
  recipeDetail: RecipeRecord,
  step: RecipeStep,
): AssistedRecipeTimerRequest {
  const { temp_freezer = null, temp_tar_nix = null, time } = step;
  const place = { recipeId: recipeDetail.idRef, recipeStepId: step.id, recipeStep: step.nStep };
  const setting = settingOf(step);
  // Only one zone is set: with -2 for the TarNix room and -18 for the freezer this is { tempSelZ3:
  // '-2' }, while the timer below carries both temperatures.
  const parameters = setting ? { [setting.parameter]: String(setting.celsius) } : {};
  return {
    ...getRefPayload(appliance, 'setParameters', {}, undefined, parameters),
    ancillaryParameters: { programFamily: '[refRecipe]' },
    ...place,
    timer: {
      steps: recipeDetail.steps ?? [],
      recipeDetail,
      category: 'ASSISTED_RECIPE_STEP_ENDING',
      ...place,
      temperature: null,
      temp_freezer,
      temp_tar_nix,
      time,
    },
    sendCommand: true,
  };
}
