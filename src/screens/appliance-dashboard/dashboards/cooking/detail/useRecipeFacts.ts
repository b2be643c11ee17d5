/*
 * Gathers what the recipe page's parts share, so that they agree on the type, the portions and the
 * cooking state. The recipe's type and the active appliance first decide whether the page is
 * read-only. That goes into a context from which the step programs are worked out, while the
 * portions select the steps. The programs of the cooking steps then lead to the person's own time.
 */
import { useState } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { numberOf } from '@/app/core/units';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { isContentsOnly } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { getActiveApplianceCommands } from '@/appliances/state/activeAppliance';
import type { RecipeRecord } from '@/services/model/records/Recipe';
import { useReach } from '../../../components/useReach';
import { isOvenVision } from '../../ovens/model/ovenLines';
import { getCleaningType } from '../../ovens/state/ovenFacts';
import { getProgramDataFromRecipeKettle, programTextureBL } from '../model/recipePrograms';
import { getPortions } from '../model/recipeTimes';
import { hobsSlice } from '../state/hobsSlice';
import { getIsCookingRecipe } from '../state/recipeInProgress';
import { ownTimeOf } from './model/ovenRecipeProgram';
import { cookingStepsOf, stepProgramOf, stepsFor, type StepContext, type StepProgram } from './model/stepPrograms';

/**
 * Preferred when nothing valid was chosen, and also the last resort when the recipe names no
 * portions at all.
 */
const USUAL_PORTIONS = 4;

/**
 * Settings that belong to the recipe as a whole. Just blenders and kettles have them here, other
 * types get an empty object.
 */
function wholeProgram(
  recipe: RecipeRecord,
  type: string | undefined,
  programs: ApplianceCommands['startProgram'],
): StepProgram {
  if (type === 'BL') {
    // Takes the first step with a time other than 0, and ignores the times of later steps.
    const seconds = recipe.steps?.find(({ time }) => time)?.time;
    return { cookingTime: numberOf(seconds), texture: programTextureBL(recipe, programs) };
  }
  if (type !== 'KT') return {};
  const { name, temperature } = getProgramDataFromRecipeKettle(recipe, programs);
  return { name, temperature: numberOf(temperature) };
}

/** A recipe's data for the active appliance, the chosen portions and the chosen duration. */
export function useRecipeFacts(recipe: RecipeRecord, usesOwnTime: boolean) {
  const appliance = useApplianceRecord();
  const commands = useAppSelector(getActiveApplianceCommands);
  const programs = commands?.startProgram;
  const cleaningType = useAppSelector(getCleaningType);
  const chosen = useAppSelector((state) => hobsSlice.selectors.getNumberPeople(state, recipe.idRef));
  const cooksNow = useAppSelector((state) => getIsCookingRecipe(state, recipe));
  // Keeps the last known answer, so a lost connection doesn't end the cooking state on the page.
  // It's updated during render, and the comparison with cooksNow is what prevents an endless loop.
  const [isReported, setIsReported] = useState(cooksNow);
  // While it's offline nobody knows.
  if (useReach() !== 'OFFLINE' && isReported !== cooksNow) setIsReported(cooksNow);

  // A link or a notice may open a recipe of another type of appliance. It's then read-only.
  const applianceType = recipe.idRef.split('#')[1] ?? appliance?.applianceTypeName;
  // With an oven active, a reference ending in "#IH" gives the type IH, which differs from OV, so
  // the page is read-only. A reference without "#" takes the appliance's own type.
  const isOnlyContent = !appliance || appliance.applianceTypeName !== applianceType || isContentsOnly(appliance);
  const context: StepContext = {
    applianceType,
    isOnlyContent,
    isCooking: isReported && !isOnlyContent,
    isVision: isOvenVision(appliance),
    cleaningType,
    programData: wholeProgram(recipe, applianceType, programs),
  };

  const offered = getPortions(recipe);
  // With 2, 4 and 6 offered, a choice of 3 isn't among them and gives 4. With 1 and 2 offered and
  // no choice, 4 isn't among them either, so the first one, 1, is taken.
  const portions =
    [chosen, USUAL_PORTIONS].find((count) => count && offered.includes(count)) ??
    offered[0] ??
    recipe.portions ??
    USUAL_PORTIONS;
  const steps = stepsFor(recipe, portions);
  const cookingSteps = cookingStepsOf(steps).map((each) => ({
    ...each,
    program: stepProgramOf(each.step, recipe, context),
  }));
  const ownTime = applianceType === 'OV' ? ownTimeOf(recipe, cookingSteps, commands) : 0;
  // The own time is returned even when it isn't used, so it can still be offered. The custom
  // duration is 0 until the person opts in.
  const customDuration = usesOwnTime ? ownTime : 0;

  return { ...context, recipe, appliance, programs, portions, steps, cookingSteps, ownTime, customDuration };
}

export type RecipeFacts = ReturnType<typeof useRecipeFacts>;
