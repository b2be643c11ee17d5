import { defineEpic } from '@/app/core/defineEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { cookingRequestsSlice } from '../state/cookingRequestsSlice';
import { hobsSlice } from '../state/hobsSlice';
import { recipesSlice } from '../state/recipesSlice';

const { actions } = recipesSlice;

/** Epics that depend on the active appliance. */
export const applianceEpics = [
  defineEpic('forgetFormerRecipes', appliancesSlice.actions.setActiveApplianceId, 'latest', ({ payload }, state) => {
    if (payload === null || payload === hobsSlice.selectors.getRecipesOwner(state)) return undefined;
    return [
      hobsSlice.actions.holdRecipesOf(payload),
      cookingRequestsSlice.actions.forgetRequests(),
      actions.resetGuidedCookingOptions(),
      actions.storeRecipesKSDA(undefined),
      actions.storeRecipes(undefined),
    ];
  }),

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
