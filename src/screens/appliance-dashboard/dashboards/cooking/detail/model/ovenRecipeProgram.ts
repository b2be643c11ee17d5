import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import type { RecipeRecord, RecipeStep } from '@/services/model/records/Recipe';
import { preheatMinutes } from '../../../ovens/model/ovenMinutes';
import { openCookingDraft, withProbeChoice, type ProbeChoice } from '../../../ovens/programs/model/cookingDraft';
import { programOfRecipe } from '../../model/recipePrograms';
import type { StepProgram } from './stepPrograms';

/**
 * The oven's program for a step, with the closest temperature it supports; undefined if the oven has no such program.
 */
export function ovenRecipeProgram(
  { idRef }: RecipeRecord,
  step: RecipeStep,
  { temperature }: StepProgram,
  programs: ApplianceCommands['startProgram'],
  probe: ProbeChoice,
) {
  const found = programOfRecipe({ idRef, steps: [step] }, programs);
  if (!found) return undefined;
  const parameters = temperature ? { tempSel: String(temperature) } : undefined;
  const draft = openCookingDraft({ command: { programName: found.name, parameters } }, found.program);
  return { definition: found.program, draft: withProbeChoice(draft, found.program, probe) };
}

/**
 * The minutes for which this person has last cooked the recipe, without those that the oven preheats. They are for the
 * whole dish, so they can't be split among several steps.
 */
export function ownTimeOf(
  recipe: RecipeRecord,
  steps: readonly { step: RecipeStep; program: StepProgram }[],
  commands: ApplianceCommands | undefined,
) {
  const [only, another] = steps;
  const kept = recipe.userCookingData?.duration;
  if (!kept || !only || another) return 0;
  const found = ovenRecipeProgram(recipe, only.step, only.program, commands?.startProgram, { target: 0 });
  return Math.max(0, kept - (found ? preheatMinutes(found.draft.command, commands) : 0));
}
