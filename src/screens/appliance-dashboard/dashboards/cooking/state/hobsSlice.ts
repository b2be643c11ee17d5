import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type {
  CatalogueIngredient,
  CoilConfiguration,
  CookedRecipe,
  HobStatistic,
  OwnRecipe,
  OwnRecipeDraft,
  Recipe,
  RecipeRecord,
} from '@/services/model/records/Recipe';
import type {
  FilterCatalogue,
  PermanentFilters,
  RecipeSearch,
  SeasonalBundle,
} from '@/services/model/records/recipeFilters';
import type { ProgramsRequest } from '@/services/model/records/statistics';
import type { HobLoadingType } from '../model/HobLoadingTypes';
import { NO_RECIPES, type RecipePages } from '../model/RecipePages';

interface HobsState {
  /** The appliance that all of this belongs to. */
  owner?: string;
  loaders: { [Loader in HobLoadingType]?: boolean };
  dailyRecipe?: Recipe;
  recipes: readonly Recipe[];
  favouriteRecipes: readonly Recipe[];
  lastRecipes: readonly CookedRecipe[];
  filteredRecipes: RecipePages;
  videoRecipes: RecipePages;
  seasonalRecipes: RecipePages;
  /** The person's own. */
  ucreateRecipes: readonly OwnRecipe[];
  requestedRecipeId?: string;
  recipeDetail?: RecipeRecord;
  numberPeople?: number;
  filters?: FilterCatalogue;
  savedFilter?: PermanentFilters;
  ingredients: readonly CatalogueIngredient[];
  mainIngredients: readonly string[];
  recipesWithIngredient: readonly Recipe[];
  coilConfiguration: CoilConfiguration;
  selectedCoil?: number;
  showStartGuidedCookingNotification: boolean;
  statistics?: readonly HobStatistic[];
}

const initialState: HobsState = {
  loaders: {},
  recipes: [],
  favouriteRecipes: [],
  lastRecipes: [],
  filteredRecipes: NO_RECIPES,
  videoRecipes: NO_RECIPES,
  seasonalRecipes: NO_RECIPES,
  ucreateRecipes: [],
  ingredients: [],
  mainIngredients: [],
  recipesWithIngredient: [],
  coilConfiguration: {},
  showStartGuidedCookingNotification: false,
};

const to = settersOf<HobsState>();

function askForRecipe(state: HobsState, { payload }: PayloadAction<{ id: string; macAddress?: string }>) {
  if (payload.id !== state.requestedRecipeId) state.numberPeople = undefined;
  state.requestedRecipeId = payload.id;
}

const withRecipe = (recipes: readonly OwnRecipe[], recipe: OwnRecipe) =>
  recipes.some(({ id }) => id === recipe.id)
    ? recipes.map((known) => (known.id === recipe.id ? recipe : known))
    : [...recipes, recipe];

/** The recipes of the open cooking appliance, and what a hob has of its own. */
export const hobsSlice = defineSlice({
  name: 'hobs',
  initialState,
  reducers: {
    /** What another appliance has left here goes. */
    holdRecipesOf: (state, { payload: owner }: PayloadAction<string>): HobsState => {
      if (state.owner === owner) return state;
      return { ...(state.owner === undefined ? state : initialState), owner };
    },
    toggleHobLoading(state, { payload }: PayloadAction<{ loaderId: HobLoadingType; val: boolean }>) {
      state.loaders[payload.loaderId] = payload.val;
    },

    retrieveRecipeDetail: askForRecipe,
    /** Opens the recipe's page too, once it has come. */
    retrieveRecipeDetailDashboard: askForRecipe,
    storeRecipeDetail(state, { payload: body }: PayloadAction<{ payload?: RecipeRecord }>) {
      state.recipeDetail = body.payload;
    },
    storeNumberPeople: to('numberPeople'),

    retrieveDailyRecipe: request(),
    storeDailyRecipe: to('dailyRecipe'),
    storeAllRecipes(state, { payload = [] }: PayloadAction<readonly Recipe[] | undefined>) {
      state.recipes = payload;
    },
    storeLastRecipes(state, { payload = [] }: PayloadAction<readonly CookedRecipe[] | undefined>) {
      state.lastRecipes = payload;
    },

    /** Both take the recipe's `idRef`. */
    sendIsFavourite: request<string>(),
    deleteFavourite: request<string | number>(),
    storeFavouriteRecipes(state, { payload = [] }: PayloadAction<readonly Recipe[] | undefined>) {
      state.favouriteRecipes = payload;
    },

    retrieveFilters: request(),
    storeFilters: to('filters'),
    storeSavedFilter: to('savedFilter'),
    sendFilters: request<RecipeSearch>(),
    storedFilteredRecipes: to('filteredRecipes'),
    resetFilteredRecipes(state) {
      state.filteredRecipes = NO_RECIPES;
    },
    retrieveVideoRecipes: request<{ offset: number }>(),
    storeVideoRecipes: to('videoRecipes'),
    retrieveSeasonalRecipes: request<SeasonalBundle & { offset?: number }>(),
    storeSeasonalRecipes: to('seasonalRecipes'),

    retrieveIngredients: request<{ offset: number; limit: number }>(),
    storeIngredients: to('ingredients'),
    retriveMainIngredients: request<{ applianceType?: string }>(),
    storeMainIngredients: to('mainIngredients'),
    sendIngredients: request<{
      brand?: string;
      seriesVersion?: string;
      ingredients: readonly string[];
      limit?: number;
    }>(),
    storeRecipeWithIngredient: to('recipesWithIngredient'),
    /** The photo: where it lies, and its contents. */
    fetchRecognizedIngredient: request<{ uri: string; base64?: string }>(),

    createRecipe: request<OwnRecipeDraft>(),
    editUcreateRecipe: request<OwnRecipe>(),
    deleteUcreateRecipe: request<string>(),
    /** A list takes the place of the known ones; one recipe joins them. */
    storeUcreateRecipe(state, { payload = [] }: PayloadAction<readonly OwnRecipe[] | OwnRecipe | undefined>) {
      state.ucreateRecipes = 'id' in payload ? withRecipe(state.ucreateRecipes, payload) : payload;
    },
    storeEditedRecipe(state, { payload }: PayloadAction<OwnRecipe>) {
      state.ucreateRecipes = withRecipe(state.ucreateRecipes, payload);
    },

    /** Without `recipeIds`, for all recipes of the hob. */
    retrieveCoilConfig: request<{ recipeIds?: readonly string[]; portion?: number; coilType?: string }>(),
    storeCoilConfiguration(state, { payload }: PayloadAction<CoilConfiguration>) {
      Object.assign(state.coilConfiguration, payload);
    },
    selectedCoil: to('selectedCoil'),
    toggleShowStartGuidedCookingNotification: to('showStartGuidedCookingNotification'),
    retrieveHobStatistics: request<ProgramsRequest>(),
    storeStatistics: to('statistics'),
  },
  selectors: {
    getRecipesOwner: (state) => state.owner,
    getHobsLoading: (state) => state.loaders,
    getRequestedRecipeId: (state) => state.requestedRecipeId,
    /** Only the one that was asked for last: while that loads or has failed, the former one can't be started. */
    getRecipeDetail: ({ recipeDetail, requestedRecipeId = recipeDetail?.idRef }) =>
      recipeDetail?.idRef === requestedRecipeId ? recipeDetail : undefined,
    getNumberPeople: (state) => state.numberPeople,
    getDailyrecipe: (state) => state.dailyRecipe,
    getRecipeStored: (state) => state.recipes,
    getLastRecipes: (state) => state.lastRecipes,
    getFavouriteRecipes: (state) => state.favouriteRecipes,
    /** Small appliances are told no list of favourites: the open recipe knows it of itself. */
    getIsFavouriteRecipe: ({ favouriteRecipes, recipeDetail }, id: string) =>
      (recipeDetail?.idRef === id && !!recipeDetail.favourite) || favouriteRecipes.some(({ idRef }) => idRef === id),
    getFilters: (state) => state.filters,
    getStoredFilter: (state) => state.savedFilter,
    getFilteredRecipes: (state) => state.filteredRecipes,
    getVideoRecipes: (state) => state.videoRecipes,
    getSeasonalRecipes: (state) => state.seasonalRecipes,
    getIngredients: (state) => state.ingredients,
    getMainIngredients: (state) => state.mainIngredients,
    getRecipesWithIngredient: (state) => state.recipesWithIngredient,
    getUcreateRecipes: (state) => state.ucreateRecipes,
    coilConfigSelector: (state) => state.coilConfiguration,
    getSelectedCoil: (state) => state.selectedCoil,
    getShowStartGuidedCookingNotification: (state) => state.showStartGuidedCookingNotification,
    getStatistics: (state) => state.statistics,
  },
});
