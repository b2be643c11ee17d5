/*
 * Answers the demo's recipe requests from the local cookbook. One RecipeDesk per session stands
 * behind them, so a heart or an own recipe saved by one answer is seen by the later ones until the
 * session ends. Most answers only pass the request on to the desk and put the result in the shape
 * of their endpoint. withRecipeModules wraps another set of answers, so that their dashboard also
 * contains the recipes.
 */
import { perSession } from '@/app/core/untilSessionEnds';
import { demoAppliances } from '@/appliances/demo/demoAppliances';
import type { DemoAnswers } from '../../model/endpoint';
import type { hobsEndpoints } from '../../model/hobsEndpoints';
import { succeeded } from '../../model/modules';
import type { unifiedApiEndpoints } from '../../model/unifiedApiEndpoints';
import { entriesFor } from './cookbook';
import { fillRecipeBox } from './fillRecipeBox';
import { RecipeBox } from './model/RecipeBox';
import { filtersOf } from './model/searchRecipes';
import { coilConfiguration, ingredientsFrom, RecipeDesk } from './RecipeDesk';

const ovens = demoAppliances.filter(({ model }) => model.record.applianceTypeName === 'OV');

/** The recipe data are reset each time the demo is started. */
const desk = perSession(() => {
  const box = new RecipeBox();
  fillRecipeBox(
    box,
    ovens.map(({ macAddress }) => macAddress),
  );
  // False without an address, and for any appliance that isn't one of the demo's ovens.
  const hasSteam = (wanted?: string) =>
    ovens.some(({ macAddress, model }) => macAddress === wanted && model.attributes.steam);
  return new RecipeDesk({ box, hasSteam });
});

/**
 * withVideo comes after the spread to override it: the video filter stays off even if a recipe is
 * tagged with a video.
 */
const filtersFor = (type: string | undefined) => ({ ...filtersOf(entriesFor(type)), withVideo: false });

/**
 * Each answer calls desk() when it is asked. A desk kept in a constant would outlive its session.
 */
export const recipesDemoAnswers: DemoAnswers<typeof hobsEndpoints> = {
  getRecipeDetail: ({ id, macAddress }) => ({ payload: desk().detail(id, macAddress) }),
  getDailyRecipe: ({ applianceType }) => ({ payload: { recipe: desk().daily(applianceType) } }),
  sendFilters: (wanted, page) => desk().search(wanted, page),
  getFilters: ({ applianceType }) => filtersFor(applianceType),
  // The limit is split off because it concerns the page, not the recipes wanted. Unlike in
  // sendFilters, the result goes under payload.
  sendIngredients: ({ limit, ...wanted }) => ({ payload: desk().search(wanted, { limit }) }),
  getIngredients: ({ offset, limit }) => ({ payload: { ingredientsResult: ingredientsFrom(offset, limit) } }),
  retriveMainIngredients: ({ applianceType = 'OV' }) => ({ payload: filtersFor(applianceType) }),
  retrieveCoilConfiguration: ({ recipeIds, portion }) => ({ payload: coilConfiguration(recipeIds, portion) }),

  sendIsFavourite: ({ recipeId, macAddress }) => ({ payload: desk().setFavourite(recipeId, true, macAddress) }),
  favouriteDelete: ({ recipeId, macAddress }) => ({ payload: desk().setFavourite(recipeId, false, macAddress) }),

  sendCreatedRecipe: ({ data }) => desk().box.keepOwnRecipe(data),
  editCreatedRecipe: ({ data, recipeId }) => ({ payload: desk().box.keepOwnRecipe(data, recipeId) }),
  deleteUcreateRecipe: ({ recipeId }) => ({ payload: desk().box.ownRecipes.delete(recipeId) }),

  getCustomisedHabitDurations: (macAddress, category) => desk().durations(macAddress, category),
  resetCustomDurationHabit: ({ macAddress, category = 'recipes', recipeIdArray }) => ({
    payload: desk().resetDurations(macAddress, category, recipeIdArray),
  }),
};

type UnifiedAnswers = DemoAnswers<typeof unifiedApiEndpoints>;

/** Adds the recipe modules to the demo's response for a dashboard. */
export const withRecipeModules = (answers: UnifiedAnswers): UnifiedAnswers => ({
  ...answers,
  retrieveDashboard(wanted) {
    const names: readonly string[] = wanted.modules;
    // The desk offers a function for each module; filtering first means that only the requested
    // ones are run.
    const asked = Object.entries(desk().modules(wanted)).filter(([name]) => names.includes(name));
    const { modules } = succeeded(Object.fromEntries(asked.map(([name, read]) => [name, read()])));
    // The recipe modules come last and win over modules of the same name. If the wrapped answers
    // have no dashboard, only the recipe modules remain.
    return { modules: { ...answers.retrieveDashboard?.(wanted)?.modules, ...modules } };
  },
});
