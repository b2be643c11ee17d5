import type { DashboardRows } from '@/appliances/modules/modulePoints';
import type { Recipe } from '@/services/model/records/Recipe';
import type { JollyPackage } from './model/JollyPackage';
import { ovenFeaturesSlice } from './state/ovenFeaturesSlice';

const { actions: oven } = ovenFeaturesSlice;

export const dashboardRows = {
  jollyFunctionModule: {
    module: 'jollyFunction',
    only: ['OV'],
    store: (jollyFunction: JollyPackage) => oven.storeJollyFunction(jollyFunction),
  },
  recipesModule: {
    module: 'recipes',
    store: ({ recipes }: { recipes?: Recipe[] }) => oven.storeAllRecipes(recipes),
  },
} satisfies DashboardRows;
