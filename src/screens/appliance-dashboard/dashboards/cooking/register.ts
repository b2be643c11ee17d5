/*
 * Registers cooking with the app: its state slices and logic, and what it adds to menus, notices
 * and dashboards. The parts are imported when they're needed, and those that show recipes wait for
 * the recipe texts too. Loading the logic also restores the kept filters.
 */
import { lastingChoices } from '@/account/session/lastingChoices';
import type { Subsystem } from '@/app/core/Subsystem';
import { COOKING_TYPES } from '@/appliances/modules/model/typeGroups';
import { dashboardModules } from '@/appliances/modules/modulePoints';
import { noticeFinders } from '@/notifications/noticeFinders';
import { menusFor } from '../../menus/model/applianceMenus';

/**
 * Loads the recipe texts in the app's language together with the module, as everything that shows recipes needs them.
 */
async function withTexts<Module>(module: Promise<Module>) {
  // Started while the module is already loading, so the two run side by side. If either fails, the
  // whole load fails.
  const texts = import('@/services/clients/recipes/recipeTexts').then(({ loadRecipeTexts }) => loadRecipeTexts());
  return (await Promise.all([module, texts]))[0];
}

export const cooking: Subsystem = {
  name: 'cooking',
  logic: {
    slices: ['hobs', 'recipes', 'snapAndCook', 'cookingRequests'],
    async load() {
      const { logic } = await withTexts(import('./logic'));
      // Awaited before the logic is handed over, so whoever waits for the logic finds the filters
      // already in place.
      await (await import('./epics/permanentFilterEpics')).restorePermanentFilters();
      return logic;
    },
  },
  brings: [
    lastingChoices.with({ recipes: ['infusionTimers', 'infusionNotices'] }),

    ...menusFor(['HO', 'IH'], async () => (await import('./cookingMenus')).menus),

    noticeFinders.with({
      for: ['OV', 'MW', 'IH', 'HO'],
      load: async () => (await import('./notices/CookNotice')).CookNotice,
    }),

    dashboardModules.with({
      for: COOKING_TYPES,
      load: async () => (await withTexts(import('./dashboardRows'))).dashboardRows,
    }),
    dashboardModules.with({
      for: ['KT', 'BL', 'CH', 'HB', 'MB', 'CM'],
      async load() {
        // These appliances take only the favorite recipes from the shared rows; the other rows
        // stay with the cooking types above.
        const { favoriteRecipesModule } = (await withTexts(import('./dashboardRows'))).dashboardRows;
        return { favoriteRecipesModule };
      },
    }),
  ],
};
