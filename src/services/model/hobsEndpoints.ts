/*
 * Describes the requests for recipes, a person's own cooking times, favourites, timelapse films
 * and the link between hob and hood as rows of data; nothing is sent from here. Where a row has a
 * `request`, it splits the caller's arguments into path, query and body. On the way back `holds`
 * brings the response into the form that callers rely on, and the small functions above the table
 * unwrap recipes, name ingredients and blank out what doesn't fit. The rows share no state, but
 * changing a favourite outdates the cached details of its recipe.
 */
import type { GuidedCookingAnswer, GuidedCookingRequest } from './records/guidedCooking';
import type { Clusters, TimelapseRecord } from './records/ovenCamera';
import type {
  CatalogueIngredient,
  CoilConfiguration,
  OwnRecipe,
  OwnRecipeDraft,
  PersonalDurations,
  Recipe,
  RecipeRecord,
} from './records/Recipe';
import type { FilterCatalogue, RecipeSearch } from './records/recipeFilters';
import { endpoints, type Body } from './endpoint';
import { demanded, isRecord, maybe, sift, text, type Shape } from './shape';
import type { HoodSync } from './records/HoodSync';
import { anyPayload, get, inDemo, post, put, remove, whole, withData, type Done } from './rows';

/**
 * `More` adds the fields of one operation to the appliance's address, which is the `:macAddress`
 * of the paths.
 */
type Of<More = {}> = { macAddress: string } & More;
type OfModel = { applianceType: string; series?: string; seriesVersion?: string; brand?: string };
type Page = { limit: number; offset: number };
type RecipeList = { total?: number; recipes: Recipe[] };
/**
 * `recipeId` is the placeholder's name both in the path and in `heartChange`, so it can't be
 * renamed in one place alone.
 */
type Favourite = Of<{ applianceType: string; recipeId: string; seriesVersion?: string }>;

/**
 * For the rows that another service answers than the client's own; their paths are below that
 * service's URL.
 */
const commands = { service: 'commands' } as const;
/**
 * The rows append a query to it with a placeholder of its own, which works because `fillPath` also
 * replaces names after the question mark.
 */
const OWN = ':macAddress/user-customization';
/** A recipe tells whether it's a favourite. */
const heartChange = { drops: 'recipes/:recipeId' };

/** Some lists have each recipe in a record of its own. */
const listed = (entry: unknown) => isRecord(entry) && ([isRecord(entry.recipe) ? entry.recipe : entry] as const);

/** In the person's language the service may just have an ingredient's name, as a text or in its record. */
function namedIngredient(entry: unknown) {
  // A plain 'Leek' becomes { name: 'Leek' }, so that both forms go through the same search.
  const ingredient = isRecord(entry) ? entry : { name: entry };
  // The first text that isn't empty wins: { name: '', title: 'Leek' } gives 'Leek'. Null or a
  // number is passed over.
  const name = [ingredient.name, ingredient.label, ingredient.title].find((each) => typeof each === 'string' && each);
  // False refuses the entry. A result is wrapped in a list of one, so that even undefined can be a
  // valid result, as in `orMissing`. The found name comes after the spread and so replaces an
  // empty one, while an existing label stays.
  return !!name && ([{ ...ingredient, name, label: ingredient.label || name }] as const);
}

/** Only hobs are promised to have these in this form. In another one they count as missing. */
const orMissing = (shape: Shape) => (value: unknown) => sift(value, shape) || ([undefined] as const);

/** Removes the appliance's id from the record at every depth: the service expects it only in the path. */
const withoutMacAddress = (program: object): unknown =>
  JSON.parse(JSON.stringify(program, (name, value: unknown) => (name === 'macAddress' ? undefined : value)));

/**
 * Splits a program into the address for the path and a copy without it for the body. The copy is
 * made through JSON: the caller's object stays as it is, fields that are undefined vanish, and a
 * date becomes a text.
 */
function jollyFunction(program: Of<object>) {
  // `typeof null` is 'object' as well, so null needs its own check before `macAddress` is read
  // from it.
  if (typeof program !== 'object' || program === null)
    throw new TypeError('Invalid payload for create jolly function. Please provide a valid object.');
  return { path: { macAddress: program.macAddress }, body: withoutMacAddress(program) };
}

/** Recipes, guided cooking, and what hobs and hoods do together. */
export const hobsEndpoints = endpoints({
  getJollyFunction: get<(of: Of) => Done>(':macAddress/jolly-function', anyPayload),
  sendCreatedJollyFunction: put<(program: Of<object>) => Done>(':macAddress/jolly-function', {
    request: jollyFunction,
  }),
  sendDeleteJollyFunction: remove<(of: Of) => Done>(':macAddress/jolly-function', whole),

  /** The person's own cooking times, where they differ from the recipe's. */
  getCustomisedHabitDurations: get<(macAddress: string, category?: string) => PersonalDurations>(
    `${OWN}/?category=:category`,
    inDemo,
    {
      holds: { items: [{}] },
      // Without a category the path ends in `?category=recipes`. The default only stands in for
      // undefined, so an empty text stays empty.
      request: (macAddress, category = 'recipes') => ({ path: { macAddress, category } }),
    },
  ),
  updateNewHabitForDuration: put<(of: Of<{ id: string; category?: string }>) => Done>(
    `${OWN}/:id/?category=:category`,
    inDemo,
    {
      // `of` keeps the appliance's address and the id, for the two placeholders before the query.
      request: ({ category = 'recipes', ...of }) => ({ path: { ...of, category } }),
    },
  ),
  resetCustomDurationHabit: put<(of: Of<{ recipeIdArray: readonly string[]; category?: string }>) => Done>(
    `${OWN}/?category=:category`,
    inDemo,
    {
      // The body is the bare list of ids, so that one call can reset several recipes; the path
      // names none of them.
      request: ({ macAddress, recipeIdArray, category = 'recipes' }) => ({
        path: { macAddress, category },
        body: recipeIdArray,
      }),
    },
  ),

  getRecipeDetail: get<
    (of: {
      id: string;
      /**
       * Callers may pass it, but `request` doesn't send it.
       */
      macAddress?: string;
      applianceType?: string;
      seriesVersion?: string;
    }) => Body<RecipeRecord | undefined>
  >('recipes/:id', inDemo, {
    // Only an oven's recipe depends on the series: with 'OV' and a version both go into the query.
    // Otherwise the condition is false, empty or undefined, and spreading that adds nothing, so
    // the request is just `recipes/` with the id.
    request: ({ id, applianceType, seriesVersion }) => ({
      path: { id },
      ...(applianceType === 'OV' && seriesVersion && { params: { applianceType, seriesVersion } }),
    }),
  }),
  getDailyRecipe: get<(of: OfModel) => Body<{ recipe?: Recipe }>>('daily-recipes', inDemo, {
    request: ({ applianceType, series, seriesVersion, brand }) => {
      // For these two types the query's `seriesVersion` carries the series instead: 'IH' with
      // series 'A' and version 'B' sends 'A'.
      const bySeries = applianceType === 'IH' || applianceType === 'MW';
      // With `||` an empty text falls back to 'qem' too, not only a missing one.
      const version = (bySeries ? series : seriesVersion) || 'qem';
      return { params: { recipesNumber: 1, applianceType, seriesVersion: version, brand } };
    },
  }),
  sendFilters: post<(filter: RecipeSearch, page: Page) => RecipeList>('recipes/filtered', inDemo, {
    // The page goes into the query as `limit` and `offset`, and the filter alone is the body.
    request: (filter, params) => ({ body: filter, params }),
    holds: { recipes: [listed] },
  }),
  getFilters: get<(of: OfModel) => Partial<FilterCatalogue>>('recipes/filters', inDemo, { holds: {} }),
  sendIngredients: post<
    (wanted: OfModel & { ingredients: readonly string[]; limit?: number }) => Body<{ recipes?: Recipe[] }>
  >('ingredients/filtered', inDemo),
  getIngredients: get<
    (
      page: Of<{ applianceType: string; offset: number; limit: number; lang: string }>,
    ) => Body<{ ingredientsResult?: CatalogueIngredient[] }>
  >('ingredients', inDemo, { holds: { payload: { ingredientsResult: [namedIngredient] } } }),
  retriveMainIngredients: post<(wanted: { applianceType?: string }) => Body<{ mainIngredients: readonly string[] }>>(
    'ingredients/main',
    inDemo,
  ),
  sendIsFavourite: put<(of: Favourite) => Body<RecipeRecord | undefined>>(
    'favourite-recipes/:recipeId',
    inDemo,
    heartChange,
  ),
  favouriteDelete: remove<(of: Favourite) => Body<RecipeRecord | undefined>>(
    'favourite-recipes/:recipeId',
    inDemo,
    heartChange,
  ),

  sendCreatedRecipe: post<(recipe: { applianceType: string; data: OwnRecipeDraft }) => OwnRecipe | {}>(
    'user-recipes/:applianceType',
    inDemo,
    withData,
  ),
  editCreatedRecipe: put<
    (recipe: Of<{ applianceType: string; recipeId: string; data: OwnRecipeDraft }>) => Body<OwnRecipeDraft>
  >('user-recipes/:applianceType/:recipeId', inDemo, withData),
  deleteUcreateRecipe: remove<(recipe: { applianceType: string; recipeId: string }) => Done>(
    'user-recipes/:applianceType/:recipeId',
    inDemo,
  ),

  retrieveCoilConfiguration: post<
    (wanted: { recipeIds?: readonly string[]; portion?: number }) => Body<CoilConfiguration>
  >('coil-configuration', inDemo, { holds: { payload: demanded({}) } }),
  getGuidedCooking: post<(wanted: GuidedCookingRequest) => Body<GuidedCookingAnswer | undefined>>(
    'guided-cooking',
    inDemo,
    {
      holds: {
        payload: maybe({
          cookingLevels: maybe([text]),
          probe: orMissing([]),
          sensorInCoil: orMissing([]),
          suggestedCycle: maybe({ parameters: maybe({}), suggestions: orMissing({}) }),
        }),
      },
    },
  ),
  getTolvitasteClusters: get<() => Clusters | undefined>('tolvitaste-clusters', inDemo),
  retrieveTimelapses: get<(camera: Of) => { records?: TimelapseRecord[] }>('timelapses', inDemo, {
    holds: { records: [{}] },
  }),
  deleteTimelapses: remove<(films: Of<{ ids: readonly TimelapseRecord['id'][] }>) => Done>('timelapses', inDemo),

  getTolviSync: get<
    (macAddress: string) => Body<{ tolvisync?: { on: boolean; hob?: Of }; activation?: { on: boolean } }>
  >('tolvisync/:macAddress', commands),
  setTolviSync: put<(setting: HoodSync) => Done>('tolvisync', commands),
  setActivationTolviSync: put<(setting: HoodSync) => Done>('tolvisync/activation', commands),
});
