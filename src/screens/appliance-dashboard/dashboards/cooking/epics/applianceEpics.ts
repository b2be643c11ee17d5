/*
 * Keeps the cooking slices in line with the active appliance. Choosing an appliance passes its id
 * to the hobs, cooking requests and recipes slices, and choosing none does nothing. Clearing a
 * shelf is turned into a removal for the active appliance.
 */
import { defineEpic } from '@/app/core/defineEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { cookingRequestsSlice } from '../state/cookingRequestsSlice';
import { hobsSlice } from '../state/hobsSlice';
import { recipesSlice } from '../state/recipesSlice';

const { actions } = recipesSlice;

/** Epics that depend on the active appliance. */
export const applianceEpics = [
  defineEpic('turnToRecipes', appliancesSlice.actions.setActiveApplianceId, 'latest', ({ payload: id }) =>
    id === null
      ? []
      : [hobsSlice.actions.holdRecipesOf(id), cookingRequestsSlice.actions.turnTo(id), actions.turnTo(id)],
  ),

  defineEpic(
    'clearShelf',
    actions.deleteStoredRecipeMultilevelCookingRecipesSession,
    'latest',
    ({ payload: index }, state) => {
      // The incoming action carries just the shelf's index, so the address is added from the
      // state. Without an active appliance nothing is removed.
      const macAddress = appliancesSlice.selectors.getActiveApplianceId(state);
      return macAddress === null ? undefined : [actions.removeMultilevelRecipe({ macAddress, index })];
    },
  ),
];
