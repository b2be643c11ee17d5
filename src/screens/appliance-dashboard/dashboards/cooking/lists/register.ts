/*
 * Declares the recipe screens, and the sections that this subsystem adds to the cooking dashboards
 * of ovens and microwaves. Components are reached through dynamic imports, so a screen's code is
 * fetched only when its `load` runs. An active appliance is the subsystem's general subject, while
 * a few screens state a subject of their own.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { isAboutAppliance } from '../../../frame/state/dashboardSubject';
import { cookingSections } from '../../ovens/dashboard/model/cookingSections';

/** Stand-alone probes have recipes too. */
const applianceOrProbe = { activeAppliance: isAboutAppliance };
/**
 * Three screens take their component from this module. Repeated imports resolve to the same module
 * instance, so it is evaluated once.
 */
const lists = () => import('./grid/AllRecipesList');

export const recipes: Subsystem = {
  name: 'recipes',
  subject: { activeAppliance: true },
  screens: {
    [Screen.Recipes]: {
      load: async () => (await import('./tab/RecipesScreen')).RecipesScreen,
      subject: applianceOrProbe,
    },
    [Screen.KsdaRecipesScreen]: { load: async () => (await import('./carousels/KsdaRecipesScreen')).KsdaRecipesScreen },
    RefrigeratorGroupedRecipes: { load: async () => (await import('./assisted/AssistedRecipes')).AssistedRecipes },
    [Screen.AllRecipes]: { load: async () => (await lists()).AllRecipes },
    AllFavoriteRecipes: { load: async () => (await lists()).AllFavoriteRecipes },
    AllVideoRecipes: { load: async () => (await lists()).AllVideoRecipes },
    [Screen.AllSeasonalRecipes]: {
      load: async () => (await import('./grid/AllRecipesOrFavoriteHob')).AllRecipesOrFavoriteHob,
    },
    [Screen.FiltersPage]: { load: async () => (await import('./filters/FiltersPage')).FiltersPage },
    NewSeasonalRecipes: {
      // The subject depends on the route here: without an `applianceId` the announcement needs no
      // active appliance, and it then draws neither the picks nor the button.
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
