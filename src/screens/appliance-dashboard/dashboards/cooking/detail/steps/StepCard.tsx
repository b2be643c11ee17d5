/*
 * Turns a step, the recipe's facts and the probe's state into the props of a program card, or
 * draws nothing if the step has no card.
 */
import type { RecipeStep } from '@/services/model/records/Recipe';
import { hasProgramCard, stepProgramOf } from '../model/stepPrograms';
import type { RecipeProbe } from '../probe/useRecipeProbe';
import type { RecipeFacts } from '../useRecipeFacts';
import { RecipeStepProgramCard } from './RecipeStepProgramCard';

/** A step with its program for this appliance, if it has one. */
export function StepCard({ step, facts, probe }: { step: RecipeStep; facts: RecipeFacts; probe: RecipeProbe }) {
  const { recipe, applianceType, isCooking, isOnlyContent, customDuration } = facts;
  if (!hasProgramCard(step, facts)) return null;

  const program = stepProgramOf(step, recipe, facts);
  const hasCore = !!program.probeTemperature;
  // With the probe on, a step with a core temperature doesn't get the custom duration: 0 is passed
  // below, and the card shows the program's own time.
  const endsByCore = probe.probeStatus && hasCore;
  const isHob = applianceType === 'IH';
  // With the probe on, a hob gets the probe row even without a core temperature. With it off, the
  // row remains just for read-only content that has one.
  return (
    <RecipeStepProgramCard
      programData={hasCore && !isHob ? { ...program, probeTemperature: probe.coreOf(program) } : program}
      applianceType={applianceType}
      withProbe={probe.probeStatus ? hasCore || isHob : hasCore && isOnlyContent}
      emptyStateForHob={isHob && !isCooking && !isOnlyContent}
      recipeCustomDuration={program.name && !endsByCore ? customDuration : 0}
      blenderProgramName={applianceType === 'BL' ? step.cookingMode || step.cooking_mode : undefined}
      jugCompatibility={recipe.jugCompatibility}
    />
  );
}
