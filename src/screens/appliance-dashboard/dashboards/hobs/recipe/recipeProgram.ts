import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import type { RecipeRecord, RecipeStep } from '@/services/model/records/Recipe';
import { cookingStepsOf, stepsFor } from '../../cooking/detail/model/stepPrograms';
import { programOf } from '../hobPayload';
import type { Hob } from '../model/Hob';
import type { HobProgram } from '../model/HobProgram';
import { longestWithProbe } from '../model/manualProgram';
import { isUsed, minutesOf, phasesOf, type CookingPhase, type PhaseValues } from '../model/phases';

/**
 * A phase's temperature may be meant for the probe. Then the core ends it, and its time only has to be long enough.
 * Without the probe, the hob would use it as the pan's temperature, so it's corrected.
 */
function probePhases(steps: readonly RecipeStep[], values: PhaseValues, withProbe: boolean, longest: number) {
  const changes: Record<string, number> = {};
  for (const { phase, temp } of phasesOf(values)) {
    const step = temp && steps.find(({ temperatureProbe }) => temperatureProbe === temp);
    if (step && withProbe) changes[`prPhase${phase}_Time`] = longest;
    else if (step) changes[`prPhase${phase}_Temp`] = step.temperature ?? 0;
  }
  return changes;
}

/**
 * The phases of a recipe's program, each with its step. Hobs may have another number of phases, so that they can't be
 * told apart.
 */
export function recipePhases(steps: readonly RecipeStep[], values: PhaseValues | undefined): CookingPhase[] {
  const phases = phasesOf(values).filter(isUsed);
  const cooking = cookingStepsOf(steps);
  if (cooking.length !== phases.length) return phases;
  return phases.map((phase, place) => {
    const { step, number } = cooking[place]!;
    return { ...phase, step: number, isCore: !!phase.temp && step.temperatureProbe === phase.temp };
  });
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
  const minutes = numberOf(recipe[`cookingTimex${portion}`] ?? recipe.cookingTime) || minutesOf(recipeSteps);
  const probe = hob.hasProbe && !!recipe.probe;
  const programName = `PROGRAMS.IH.${recipe.prName}`;
  const longest = longestWithProbe(hob, programName, minutes);
  const program = programOf(hob, programName, {
    probe,
    overrides: { ...values, ...probePhases(stepsFor(recipe, portion), values, probe, longest), prCode: recipe.prCode },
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
