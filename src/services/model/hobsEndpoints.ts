import type { Recipe } from './records/Recipe';
import { endpoints, type Body, type QueryParams } from './endpoint';
import { get, inDemo, post, put, remove, type Done } from './rows';

type Of<More = {}> = { macAddress: string } & More;
type OfModel = { applianceType: string; series?: string; seriesVersion?: string; brand?: string };
type RecipeList = { total: number; recipes: Recipe[] };
type Durations = Record<string, unknown>;

const commands = { service: 'commands' } as const;
const OWN = ':macAddress/user-customization';

/** The jolly function's record repeats its appliance at every depth; the service wants it in the path alone. */
const withoutMacAddress = (program: object): unknown =>
  JSON.parse(JSON.stringify(program, (name, value: unknown) => (name === 'macAddress' ? undefined : value)));

function jollyFunction(program: Of<object>) {
  if (typeof program !== 'object' || program === null)
    throw new TypeError('Invalid payload for create jolly function. Please provide a valid object.');
  return { path: { macAddress: program.macAddress }, body: withoutMacAddress(program) };
}

/** Recipes, guided cooking, and what hobs and hoods do together. */
export const hobsEndpoints = endpoints({
  getJollyFunction: get<(of: Of) => Done>(':macAddress/jolly-function'),
  sendCreatedJollyFunction: put<(program: Of<object>) => Done>(':macAddress/jolly-function', {
    request: jollyFunction,
  }),
  sendDeleteJollyFunction: remove<(of: Of) => Done>(':macAddress/jolly-function', {
    request: (of) => ({ path: of, body: of }),
  }),

  /** How long this person cooks things, where it differs from the recipe. */
  getCustomisedHabitDurations: get<(macAddress: string, category?: string) => Durations>(`${OWN}/?category=:category`, {
    request: (macAddress, category = 'recipes') => ({ path: { macAddress, category } }),
  }),
  updateNewHabitForDuration: put<(of: Of<{ id: string; category?: string }>) => Done>(
    `${OWN}/:id/?category=:category`,
    {
      request: ({ category = 'recipes', ...of }) => ({ path: { ...of, category } }),
    },
  ),
  resetCustomDurationHabit: put<(of: Of<{ recipeIdArray: readonly string[]; category?: string }>) => Done>(
    `${OWN}/?category=:category`,
    {
      request: ({ macAddress, recipeIdArray, category = 'recipes' }) => ({
        path: { macAddress, category },
        body: recipeIdArray,
      }),
    },
  ),

  getRecipeDetail: get<
    (of: { id: string; macAddress?: string; applianceType?: string; seriesVersion?: string }) => Body<Recipe>
  >('recipes/:id', inDemo, {
    request: ({ id, applianceType, seriesVersion }) => ({
      path: { id },
      ...(applianceType === 'OV' && seriesVersion && { params: { applianceType, seriesVersion } }),
    }),
  }),
  getDailyRecipe: get<(of: OfModel) => Body<{ recipe: Partial<Recipe> }>>('daily-recipes', inDemo, {
    request: ({ applianceType, series, seriesVersion, brand }) => {
      const bySeries = applianceType === 'IH' || applianceType === 'MW';
      const version = bySeries ? series : seriesVersion || 'qem';
      return { params: { recipesNumber: 1, applianceType, seriesVersion: version, brand } };
    },
  }),
  sendFilters: post<(filter: { applianceType?: string }, query?: QueryParams) => RecipeList>(
    'recipes/filtered',
    inDemo,
    {
      request: (filter, params) => ({ body: filter, params }),
    },
  ),
  getFilters: get<(of: OfModel) => unknown>('recipes/filters', inDemo),
  sendIngredients: post<
    (wanted: { applianceType?: string; ingredients: readonly unknown[] }) => Body<{ recipes?: Recipe[] }>
  >('ingredients/filtered', inDemo),
  getIngredients: get<
    (
      page: Of<{ applianceType: string; offset: number; limit: number; lang: string }>,
    ) => Body<{ ingredientsResult?: unknown[] }>
  >('ingredients', inDemo),
  retriveMainIngredients: post<(wanted: object) => Body<{ mainIngredients: unknown[] }>>('ingredients/main', inDemo),
  favouriteDelete: remove<(of: Of<{ applianceType: string; recipeId: string; seriesVersion?: string }>) => Done>(
    'favourite-recipes/:recipeId',
    inDemo,
  ),

  sendCreatedRecipe: post<(recipe: { applianceType: string; data: object }) => object>(
    'user-recipes/:applianceType',
    inDemo,
    {
      request: ({ applianceType, data }) => ({ path: { applianceType }, body: data }),
    },
  ),
  editCreatedRecipe: put<(recipe: Of<{ applianceType: string; recipeId: string; data: object }>) => Body<object>>(
    'user-recipes/:applianceType/:recipeId',
    inDemo,
    { request: ({ applianceType, recipeId, data }) => ({ path: { applianceType, recipeId }, body: data }) },
  ),
  deleteUcreateRecipe: remove<(recipe: { applianceType: string; recipeId: string }) => Done>(
    'user-recipes/:applianceType/:recipeId',
    inDemo,
  ),

  retrieveCoilConfiguration: post<(wanted: object) => Done>('coil-configuration', inDemo),
  getGuidedCooking: post<(wanted: { applianceType?: string; probe?: boolean }) => Done>('guided-cooking', inDemo),
  getTolvitasteClusters: get<() => unknown[]>('tolvitaste-clusters', inDemo),
  retrieveTimelapses: get<() => { records?: unknown[] }>('timelapses', inDemo),

  getTolviSync: get<
    (macAddress: string) => Body<{ tolvisync?: { on: boolean; hob?: Of }; activation?: { on: boolean } }>
  >('tolvisync/:macAddress', commands),
  setTolviSync: put<(setting: object) => Done>('tolvisync', commands),
  setActivationTolviSync: put<(setting: object) => Done>('tolvisync/activation', commands),
});
