import { rootConfig } from '@/app/core/rootConfig';
import type { DashboardRows } from '@/appliances/modules/modulePoints';
import { programsSlice } from '@/programs/state/programsSlice';
import type { CookedRecipe, OwnRecipe, Recipe } from '@/services/model/records/Recipe';
import { hobsSlice } from './state/hobsSlice';

const { actions: hob } = hobsSlice;
const { actions: programs } = programsSlice;

interface Recipes {
  recipes?: Recipe[];
  history?: Recipe[];
}

export const dashboardRows = {
  favoriteRecipesModule: {
    module: 'favoriteRecipes',
    store: ({ history, recipes }: Recipes, { macAddress }) => [
      hob.holdRecipesOf(macAddress),
      hob.storeFavouriteRecipes(history ?? recipes),
    ],
  },
  recipeFilteredModule: {
    module: 'recipeFiltered',
    only: ['IH'],
    store({ recipes, total = 0 }: { recipes?: Recipe[]; total?: number }) {
      if (!recipes) return undefined;
      const next = recipes.length === rootConfig.paginationElements;
      return [hob.resetFilteredRecipes(), hob.storedFilteredRecipes({ total, data: recipes, next })];
    },
  },
  recipeHistoryModule: {
    module: 'recipeHistory',
    store({ history: commands }: { history?: CookedRecipe[] }, { activeAppliance }) {
      if (!commands) return undefined;
      const macAddress = activeAppliance?.macAddress;
      return [
        hob.storeLastRecipes(commands),
        ...(macAddress === undefined ? [] : [programs.storeHistoryCommands({ macAddress, commands })]),
      ];
    },
  },
  recipesModule: {
    module: 'recipes',
    only: ['IH'],
    store: ({ recipes }: { recipes?: Recipe[] }) => hob.storeAllRecipes(recipes),
  },
  userRecipesModule: {
    module: 'userRecipes',
    store: ({ recipesWithSeriesVersion }: { recipesWithSeriesVersion?: OwnRecipe[] }) =>
      hob.storeUcreateRecipe(recipesWithSeriesVersion),
  },
} satisfies DashboardRows;
