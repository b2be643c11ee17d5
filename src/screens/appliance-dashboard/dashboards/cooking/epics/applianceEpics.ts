import { defineEpic } from '@/app/core/defineEpic';
import { turnEpic } from '@/appliances/applianceEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { cookingRequestsSlice } from '../state/cookingRequestsSlice';
import { hobsSlice } from '../state/hobsSlice';
import { recipesSlice } from '../state/recipesSlice';

const { actions } = recipesSlice;

/** Epics that depend on the active appliance. */
export const applianceEpics = [
  turnEpic('turnToRecipes', hobsSlice.actions.holdRecipesOf, cookingRequestsSlice.actions.turnTo, actions.turnTo),

  defineEpic(
    'clearShelf',
    actions.deleteStoredRecipeMultilevelCookingRecipesSession,
    'latest',
    ({ payload: index }, state) => {
      const macAddress = appliancesSlice.selectors.getActiveApplianceId(state);
      return macAddress === null ? undefined : [actions.removeMultilevelRecipe({ macAddress, index })];
    },
  ),
];
