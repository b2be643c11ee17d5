import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { isOV } from '@/appliances/model/ApplianceType';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getCoreGoal } from '../../ovens/state/ovenFacts';
import { recipeIn } from '../lists/model/recipeEntries';
import { hobsSlice } from '../state/hobsSlice';
import { getIsCookingRecipe } from '../state/recipeInProgress';
import { recipesSlice } from '../state/recipesSlice';

const { actions, selectors } = appliancesSlice;

/** The dish for which a command sets the person's own duration. A recipe's duration can only be changed while it cooks. */
function dishOf({ commandName, ancillaryParameters, parameters }: CommandPayload, state: AppState) {
  const guidedCookingSelection = ancillaryParameters?.guidedCookingSelection;
  if (typeof guidedCookingSelection === 'string') return { guidedCookingSelection, category: 'programs' } as const;
  const isNewTime = commandName === 'setParameters' && parameters?.prTime;
  if (!isNewTime || !isOV(selectors.getActiveAppliance(state)?.applianceTypeName)) return undefined;
  // With the probe it's only the longest time.
  if (getCoreGoal(state)) return undefined;
  const recipe = hobsSlice.selectors
    .getLastRecipes(state)
    .flatMap((entry) => recipeIn(entry) ?? [])
    .find((each) => getIsCookingRecipe(state, each));
  return recipe && ({ recipeId: recipe.idRef, category: 'recipes' } as const);
}

/**
 * Saves a person's own duration. The cloud reads it from the oven, so the request waits until the oven has accepted the
 * program or the change.
 */
export const ownTimeEpic = defineEpic('keepOwnTime', actions.commandAccepted, 'sideBySide', ({ payload }, state) => {
  const dish = payload.macAddress === selectors.getActiveApplianceId(state) && dishOf(payload.command, state);
  return dish ? [recipesSlice.actions.updateHabitDurationAction(dish)] : undefined;
});
