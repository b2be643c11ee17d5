/*
 * Maps dashboard modules to the store actions that keep their contents. Each row names its module
 * and has a store function that turns the module's payload into one action, a list of actions, or
 * undefined when nothing is to be stored. Two rows are limited to IH, and one also says what to do
 * when its module is left out. Nothing is dispatched here: the functions only return actions.
 */
import { rootConfig } from '@/app/core/rootConfig';
import type { DashboardRows } from '@/appliances/modules/modulePoints';
import { programsSlice } from '@/programs/state/programsSlice';
import type { CookedRecipe, OwnRecipe } from '@/services/model/records/Recipe';
import { recipesIn } from './lists/model/recipeEntries';
import { cookingRequestsSlice } from './state/cookingRequestsSlice';
import { hobsSlice } from './state/hobsSlice';
import { hasKeptDiet } from './state/keptDiet';

const { actions: hob } = hobsSlice;
const { actions: programs } = programsSlice;

interface Favourites {
  recipes?: CookedRecipe[];
  history?: CookedRecipe[];
}

export const dashboardRows = {
  favoriteRecipesModule: {
    module: 'favoriteRecipes',
    // A history list wins over recipes even when it is empty, because ?? passes over only null and
    // undefined.
    store: ({ history, recipes }: Favourites) => hob.storeFavouriteRecipes(recipesIn(history ?? recipes ?? [])),
  },
  recipeFilteredModule: {
    module: 'recipeFiltered',
    only: ['IH'],
    store({ recipes, total = 0 }: { recipes?: CookedRecipe[]; total?: number }, { state }) {
      // These are unfiltered: they must not replace the results of a search, nor be shown to somebody with a diet.
      const isSearched = cookingRequestsSlice.selectors.getRequestState(state, 'search') !== undefined;
      if (!recipes || isSearched || hasKeptDiet(state)) return undefined;
      // A full page is taken as a sign that more recipes follow; a shorter or empty page ends the
      // list.
      const next = recipes.length === rootConfig.paginationElements;
      // The reset is listed ahead of the store, since the other order would clear the page just
      // stored.
      return [hob.resetFilteredRecipes(), hob.storedFilteredRecipes({ total, data: recipesIn(recipes), next })];
    },
  },
  recipeHistoryModule: {
    module: 'recipeHistory',
    store({ history: commands }: { history?: CookedRecipe[] }, { activeAppliance }) {
      if (!commands) return undefined;
      const macAddress = activeAppliance?.macAddress;
      // The hob's list is stored in any case, but the programs slice files its commands under a
      // MAC address, so that action is added only when the active appliance has one.
      return [
        hob.storeLastRecipes(commands),
        ...(macAddress === undefined ? [] : [programs.storeHistoryCommands({ macAddress, commands })]),
      ];
    },
  },
  recipesModule: {
    module: 'recipes',
    only: ['IH'],
    store: ({ recipes }: { recipes?: CookedRecipe[] }) => hob.storeAllRecipes(recipesIn(recipes ?? [])),
  },
  userRecipesModule: {
    module: 'userRecipes',
    store: ({ recipesWithSeriesVersion }: { recipesWithSeriesVersion?: OwnRecipe[] }) =>
      hob.storeUcreateRecipe(recipesWithSeriesVersion ?? []),
    // Gives an empty list only while no own recipes have come, so a dashboard without this module
    // doesn't wipe recipes already held.
    ifLeftOut: ({ state }) => !hobsSlice.selectors.haveOwnRecipesCome(state) && hob.storeUcreateRecipe([]),
  },
} satisfies DashboardRows;
