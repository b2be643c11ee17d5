import { translate } from '@/app/core/translate';
import type { RecipeRecord, RecipeStep } from '@/services/model/records/Recipe';
import { stepsFor } from '../../cooking/detail/model/stepPrograms';
import { programOf } from '../hobPayload';
import type { Hob } from '../model/Hob';
import type { HobProgram } from '../model/HobProgram';
import { isUsed, phasesOf, type PhaseValues } from '../model/phases';

/**
 * A phase's temperature may be meant for the probe. Without the probe, the hob would use it as the pan's temperature,
 * so it's corrected.
 */
function panTemperatures(steps: readonly RecipeStep[], values: PhaseValues) {
  const changes = phasesOf(values).flatMap(({ phase, temp }) => {
    const step = temp && steps.find(({ temperatureProbe }) => temperatureProbe === temp);
    return step ? [[`prPhase${phase}_Temp`, step.temperature ?? 0] as const] : [];
  });
  return Object.fromEntries(changes);
}

/**
 * The start command of a recipe with the phases of its coil configuration; undefined if the hob doesn't have the
 * program.
 */
export function recipeProgram(
  hob: Hob,
  recipe: RecipeRecord,
  values: PhaseValues,
  portion: number,
): HobProgram | undefined {
  const recipeSteps = phasesOf(values).filter(isUsed);
  const probe = hob.hasProbe && !!recipe.probe;
  const program = programOf(hob, `PROGRAMS.IH.${recipe.prName}`, {
    probe,
    overrides: { ...values, ...(!probe && panTemperatures(stepsFor(recipe, portion), values)), prCode: recipe.prCode },
  });
  if (!program || recipeSteps.length === 0) return undefined;
  return {
    ...program,
    recipeId: recipe.idRef,
    recipeSteps,
    attributes: { ...program.attributes, prStr: translate(recipe.title) },
    ancillaryParameters: { ...program.ancillaryParameters, portion: String(portion) },
  };
}
