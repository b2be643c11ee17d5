import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { isAboutAppliance } from '../../../frame/state/dashboardSubject';
import { cookingSections } from '../../ovens/dashboard/model/cookingSections';

const subject = { activeAppliance: true } as const;
/** Stand-alone probes have recipes too. */
const applianceOrProbe = { activeAppliance: isAboutAppliance };
const lists = () => import('./grid/AllRecipesList');

export const recipes: Subsystem = {
  name: 'recipes',
  screens: {
    [Screen.Recipes]: {
      load: async () => (await import('./tab/RecipesScreen')).RecipesScreen,
      subject: applianceOrProbe,
    },
    [Screen.KsdaRecipesScreen]: {
      load: async () => (await import('./carousels/KsdaRecipesScreen')).KsdaRecipesScreen,
      subject,
    },
    RefrigeratorGroupedRecipes: {
      load: async () => (await import('./assisted/AssistedRecipes')).AssistedRecipes,
      subject,
    },
    [Screen.AllRecipes]: { load: async () => (await lists()).AllRecipes, subject },
    AllFavoriteRecipes: { load: async () => (await lists()).AllFavoriteRecipes, subject },
    AllVideoRecipes: { load: async () => (await lists()).AllVideoRecipes, subject },
    [Screen.AllSeasonalRecipes]: {
      load: async () => (await import('./grid/AllRecipesOrFavoriteHob')).AllRecipesOrFavoriteHob,
      subject,
    },
    [Screen.FiltersPage]: { load: async () => (await import('./filters/FiltersPage')).FiltersPage, subject },
    NewSeasonalRecipes: {
      load: async () => (await import('./seasonal/NewSeasonalRecipes')).NewSeasonalRecipes,
      subject: { activeAppliance: (_, { applianceId }) => !!applianceId },
    },
    [Screen.RecipeDetail]: {
      load: async () => (await import('../detail/RecipeDetail')).RecipeDetail,
      subject: applianceOrProbe,
    },
  },
  brings: [
    cookingSections.with({ for: ['OV'], load: async () => (await import('../cards/TolvitasteCard')).TolvitasteCard }),
    cookingSections.with({
      for: ['MW'],
      load: async () => (await import('./carousels/MicrowaveDashboardBody')).MicrowaveDashboardBody,
    }),
  ],
};
