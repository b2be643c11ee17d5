/*
 * Loads one recipe's detail and switches its favourite mark for the active appliance. The two
 * loading requests share detailRow, so both clear the recipe in recipesSlice first and end in
 * storeDetail, which fills hobsSlice and recipesSlice together. The two favourite requests change
 * the state only once the service has answered, working on the state of that moment. cookingEpic
 * drops an answer if another appliance has become active by then.
 */
import type { AppState } from '@/app/core/AppState';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';
import type { Body } from '@/services/model/endpoint';
import type { Recipe, RecipeRecord } from '@/services/model/records/Recipe';
import { hobsSlice } from '../state/hobsSlice';
import { recipesSlice } from '../state/recipesSlice';
import { cookingEpic, type Asker } from './cookingEpic';
import { hobLoader } from './hobLoader';

const { actions, selectors } = hobsSlice;
const { getActiveApplianceId } = appliancesSlice.selectors;
const { initApplianceDashboard } = appliancesSlice.actions;
const { storeRecipes } = recipesSlice.actions;
const client = httpClients.hobsMicroservice;

type Wanted = { id: string; macAddress?: string };
type Detail = Body<RecipeRecord | undefined>;

/**
 * An answer without an idRef throws, as cookingEpic then marks the request as failed instead of
 * storing an empty recipe.
 */
function recipeIn(body: Detail, macAddress: string): RecipeRecord {
  if (!body.payload?.idRef) throw new Error('The answer holds no recipe');
  return { ...body.payload, macAddress };
}

/**
 * An address given with the action wins over the active appliance's, while the appliance type and
 * version still come from the active one.
 */
const askForDetail = ({ id, macAddress }: Wanted, { applianceType, seriesVersion = '', ...asker }: Asker) =>
  client.getRecipeDetail({ id, macAddress: macAddress ?? asker.macAddress, applianceType, seriesVersion });

/**
 * Repeats the address fallback of askForDetail, so the record carries the same address it was
 * asked for with.
 */
function storeDetail(body: Detail, { payload, asker }: { payload: Wanted; asker: Asker }) {
  const recipe = recipeIn(body, payload.macAddress ?? asker.macAddress);
  return [actions.storeRecipeDetail({ payload: recipe }), storeRecipes(recipe)];
}

const favourite = (recipeId: string | number, { macAddress, applianceType, seriesVersion }: Asker) => ({
  macAddress,
  applianceType,
  seriesVersion,
  recipeId: String(recipeId),
});

/** Changes only the favourite flag, and only if this recipe is still the open one. */
function markOpenRecipe(state: AppState, id: string, isFavourite: boolean) {
  const open = selectors.getRecipeDetail(state);
  return open?.idRef === id ? [actions.storeRecipeDetail({ payload: { ...open, favourite: isFavourite } })] : [];
}

/** Changes the dashboard's favourites, and the list of all favourites, from which the recipe may have been opened. */
function storeFavourites(state: AppState, change: (recipes: readonly Recipe[]) => readonly Recipe[]) {
  const pages = selectors.getFilteredRecipes(state);
  const data = change(pages.data);
  // The total moves by as much as the loaded part did: with 41 in total and 20 loaded, removing
  // one gives 41 + 19 - 20 = 40. A recipe that isn't on the loaded pages leaves the total as it
  // was.
  const total = pages.total + data.length - pages.data.length;
  return [
    actions.storeFavouriteRecipes(change(selectors.getFavouriteRecipes(state))),
    ...(pages.areFavourites ? [actions.storedFilteredRecipes({ ...pages, total, data })] : []),
  ];
}

/** The favourites come with the dashboard. */
const rereads = (_: unknown, state: AppState) =>
  initApplianceDashboard({ macAddress: getActiveApplianceId(state) ?? '', allowedMapProgramsList: true });

const detailRow = {
  request: 'recipeDetail',
  loader: hobLoader('RECIPE_DETAIL'),
  first: [storeRecipes(undefined)],
  store: storeDetail,
} as const;

/** Loading a recipe, and marking it as a favourite. */
export const detailEpics = [
  cookingEpic('retrieveRecipeDetail', {
    ...detailRow,
    on: actions.retrieveRecipeDetail,
    call: askForDetail,
  }),
  cookingEpic('retrieveRecipeDetailDashboardEpic', {
    ...detailRow,
    on: actions.retrieveRecipeDetailDashboard,
    // The page shows the wait and an error, and can retry.
    call(wanted, asker) {
      NavigationService.navigate(Screen.RecipeDetail, { id: wanted.id, fromDashboard: true });
      return askForDetail(wanted, asker);
    },
  }),

  cookingEpic('sendIsFavourite', {
    on: actions.sendIsFavourite,
    order: 'sideBySide',
    call: (recipeId, asker) => client.sendIsFavourite(favourite(recipeId, asker)),
    store({ payload }, { payload: id, state }) {
      // The answer's recipe comes first, and the open one steps in if the answer has none with
      // this id. If neither fits, the open recipe is another one, so `marked` is empty too and
      // nothing is stored.
      const recipe = [payload, selectors.getRecipeDetail(state)].find((each) => each?.idRef === id);
      const marked = markOpenRecipe(state, id, true);
      if (!recipe) return marked;
      // An earlier entry is filtered out before the recipe goes on top, so marking it twice leaves
      // one entry.
      return [...marked, ...storeFavourites(state, (known) => [recipe, ...known.filter(({ idRef }) => idRef !== id)])];
    },
    rereads,
  }),
  cookingEpic('deleteFavourite', {
    on: actions.deleteFavourite,
    order: 'sideBySide',
    call: (recipeId, asker) => client.favouriteDelete(favourite(recipeId, asker)),
    // The id may be a number here, and idRef is compared strictly, hence the String().
    store: (_, { payload: id, state }) => [
      ...markOpenRecipe(state, String(id), false),
      ...storeFavourites(state, (known) => known.filter(({ idRef }) => idRef !== String(id))),
    ],
    rereads,
  }),
];
