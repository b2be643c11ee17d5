/*
 * Holds the recipes, filters, portions and hob data of the cooking appliance that is open.
 * Reducers made with request() or askForRecipe announce a reading or a change, and the store
 * reducers take in the result. holdRecipesOf switches the state to another appliance and must run
 * when the active one changes. Portions and loaders stay outside that switch, and only the
 * portions are persisted. Ids are turned into text as recipes are stored, because the lookups
 * compare them strictly.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import { turnsTo, type OneAtATime } from '@/appliances/state/turnsTo';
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
import { LONGEST_MEAL_MS } from '../model/recipeTimes';
import { textId } from '../model/textId';

interface HobsState extends OneAtATime {
  /**
   * One flag per kind of loading, not per appliance.
   */
  loaders: { [Loader in HobLoadingType]?: boolean };
  dailyRecipe?: Recipe;
  recipes: readonly Recipe[];
  favouriteRecipes: readonly Recipe[];
  lastRecipes: readonly CookedRecipe[];
  filteredRecipes: RecipePages;
  videoRecipes: RecipePages;
  seasonalRecipes: RecipePages;
  /** The person's own recipes; undefined until they have been read. */
  ucreateRecipes?: readonly OwnRecipe[];
  /**
   * Set when a recipe is asked for, before its detail arrives.
   */
  requestedRecipeId?: string;
  /**
   * May still be the previous recipe. With 2#OV stored and 3#OV requested, getRecipeDetail gives
   * undefined until the detail of 3#OV is stored.
   */
  recipeDetail?: RecipeRecord;
  /** The portions that the person has chosen, by the recipe's `idRef`, and when. */
  portions: Record<string, { people: number; at: number } | undefined>;
  filters?: Partial<FilterCatalogue>;
  savedFilter?: PermanentFilters;
  ingredients: readonly CatalogueIngredient[];
  coilConfiguration: CoilConfiguration;
  selectedCoil?: number;
  showStartGuidedCookingNotification: boolean;
  statistics?: readonly HobStatistic[];
}

/** All but the portions of the dishes that are being cooked, and the loaders: a request may end later. */
type OfOneAppliance = Omit<HobsState, 'portions' | 'loaders' | keyof OneAtATime>;

/**
 * The mapped type demands every key, even for optional fields, so a new field of HobsState doesn't
 * compile until it has a starting value here. Fields that start as undefined are written out so
 * that a switch of appliance resets them too.
 */
const ofOneAppliance: { [Name in keyof Required<OfOneAppliance>]: OfOneAppliance[Name] } = {
  dailyRecipe: undefined,
  recipes: [],
  favouriteRecipes: [],
  lastRecipes: [],
  filteredRecipes: NO_RECIPES,
  videoRecipes: NO_RECIPES,
  seasonalRecipes: NO_RECIPES,
  ucreateRecipes: undefined,
  requestedRecipeId: undefined,
  recipeDetail: undefined,
  filters: undefined,
  savedFilter: undefined,
  ingredients: [],
  coilConfiguration: {},
  selectedCoil: undefined,
  showStartGuidedCookingNotification: false,
  statistics: undefined,
};

const initialState: HobsState = { ...ofOneAppliance, loaders: {}, portions: {}, others: {} };

const turn = turnsTo<HobsState>(ofOneAppliance);

/**
 * A shared constant, so that getUcreateRecipes returns the same array each time while nothing has
 * been read; a new [] would make components render again.
 */
const NONE: readonly OwnRecipe[] = [];

const to = settersOf<HobsState>();

/**
 * Records only the id. The old detail stays in the state, and the address in the payload isn't
 * stored.
 */
function askForRecipe(state: HobsState, { payload }: PayloadAction<{ id: string; macAddress?: string }>) {
  state.requestedRecipeId = payload.id;
}

/**
 * Responses may carry numeric ids: 7 becomes '7'. A recipe without an id gets ''.
 */
const withTextId = (recipe: OwnRecipe): OwnRecipe => ({ ...recipe, id: textId(recipe.id) ?? '' });
const withTextRef = <Entry extends { id_ref?: string }>(entry: Entry): Entry => ({
  ...entry,
  id_ref: textId(entry.id_ref),
});

/**
 * Replaces the recipe with the same id in its place, or appends it if there is none. Both ids must
 * be text already, since 7 and '7' wouldn't match. An undefined list counts as empty.
 */
const withRecipe = (recipes: readonly OwnRecipe[] = NONE, recipe: OwnRecipe) =>
  recipes.some(({ id }) => id === recipe.id)
    ? recipes.map((known) => (known.id === recipe.id ? recipe : known))
    : [...recipes, recipe];

/** The recipes of the active cooking appliance, and data that only hobs have. */
export const hobsSlice = defineSlice({
  name: 'hobs',
  initialState,
  persist: ['portions'],
  reducers: {
    // The payload names the appliance to switch to. The first call, without an owner, and a call
    // for the same owner leave the message as it is.
    holdRecipesOf(state, action: PayloadAction<string>) {
      // The message about a start isn't for a later visit.
      if (state.owner && state.owner !== action.payload) state.showStartGuidedCookingNotification = false;
      turn(state, action);
    },
    toggleHobLoading(state, { payload }: PayloadAction<{ loaderId: HobLoadingType; val: boolean }>) {
      state.loaders[payload.loaderId] = payload.val;
    },

    retrieveRecipeDetail: askForRecipe,
    /** Also opens the recipe's page. */
    retrieveRecipeDetailDashboard: askForRecipe,
    // The record is nested one level deeper, in the body's own payload; a body without it clears
    // the detail.
    storeRecipeDetail(state, { payload: body }: PayloadAction<{ payload?: RecipeRecord }>) {
      state.recipeDetail = body.payload;
    },
    // Keeps the time along with the number, because getNumberPeople lets the choice expire.
    // Choosing again restarts that time.
    storeNumberPeople(state, { payload }: PayloadAction<{ id: string; people: number }>) {
      state.portions[payload.id] = { people: payload.people, at: Date.now() };
    },

    retrieveDailyRecipe: request(),
    storeDailyRecipe: to('dailyRecipe'),
    // The default replaces undefined only, so a null list has to be turned into an array before it
    // is dispatched.
    storeAllRecipes(state, { payload = [] }: PayloadAction<readonly Recipe[] | undefined>) {
      state.recipes = payload;
    },
    // Takes the recipe out of each entry so that both references can be converted. An entry
    // without a recipe gets no recipe key, rather than one holding undefined.
    storeLastRecipes(state, { payload = [] }: PayloadAction<readonly CookedRecipe[] | undefined>) {
      state.lastRecipes = payload.map(({ recipe, ...entry }) => ({
        ...withTextRef(entry),
        ...(recipe && { recipe: withTextRef(recipe) }),
      }));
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
    // Returns to the shared empty pages, so results of an earlier search don't show under a new
    // one.
    resetFilteredRecipes(state) {
      state.filteredRecipes = NO_RECIPES;
    },
    retrieveVideoRecipes: request<{ offset: number }>(),
    storeVideoRecipes: to('videoRecipes'),
    retrieveSeasonalRecipes: request<SeasonalBundle & { offset?: number }>(),
    storeSeasonalRecipes: to('seasonalRecipes'),

    retrieveIngredients: request<{ offset: number; limit: number }>(),
    storeIngredients: to('ingredients'),
    /** The photo's address and its content. */
    fetchRecognizedIngredient: request<{ uri: string; base64?: string }>(),

    retrieveOwnRecipes: request(),
    createRecipe: request<OwnRecipeDraft>(),
    editUcreateRecipe: request<OwnRecipe>(),
    deleteUcreateRecipe: request<string>(),
    /** An array replaces the stored recipes; a single recipe is added to them. */
    storeUcreateRecipe(state, { payload = [] }: PayloadAction<readonly OwnRecipe[] | OwnRecipe | undefined>) {
      // An array has no id property, which tells a single recipe from a list. The id is converted
      // before withRecipe compares it; an undefined payload becomes an empty list and so counts as
      // read.
      state.ucreateRecipes =
        'id' in payload ? withRecipe(state.ucreateRecipes, withTextId(payload)) : payload.map(withTextId);
    },
    storeEditedRecipe(state, { payload }: PayloadAction<OwnRecipe>) {
      // Unlike storeUcreateRecipe, this doesn't convert the id, so the caller must pass it as
      // text.
      state.ucreateRecipes = withRecipe(state.ucreateRecipes, payload);
    },

    /** Without `recipeIds` it's for all recipes of the hob. */
    retrieveCoilConfig: request<{ recipeIds?: readonly string[]; portion?: number; coilType?: string }>(),
    storeCoilConfiguration(state, { payload }: PayloadAction<CoilConfiguration>) {
      // Merges at the top level: keys in the payload overwrite the stored ones, and the others
      // remain from earlier readings.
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
    /** Only the last requested recipe: while it's loading or has failed, the previous one mustn't be started. */
    getRecipeDetail: ({ recipeDetail, requestedRecipeId = recipeDetail?.idRef }) =>
      recipeDetail?.idRef === requestedRecipeId ? recipeDetail : undefined,
    /** Only for the present meal: on another day there may be other guests. */
    getNumberPeople({ portions }, id = '') {
      // A recipe without a choice gets 0 as its time, which lies so far back that the check below
      // gives undefined.
      const { people, at = 0 } = portions[id] ?? {};
      // A choice of 8 is returned during the meal, but no longer 13 hours later. The old entry
      // stays in the state and is just ignored.
      return Date.now() - at < LONGEST_MEAL_MS ? people : undefined;
    },
    getDailyrecipe: (state) => state.dailyRecipe,
    getRecipeStored: (state) => state.recipes,
    getLastRecipes: (state) => state.lastRecipes,
    getFavouriteRecipes: (state) => state.favouriteRecipes,
    // The flag of the open detail counts only for that same recipe. Either source is enough, so a
    // recipe missing from the favourites list can still show as a favourite while its detail is
    // open.
    getIsFavouriteRecipe: ({ favouriteRecipes, recipeDetail }, id: string) =>
      (recipeDetail?.idRef === id && !!recipeDetail.favourite) || favouriteRecipes.some(({ idRef }) => idRef === id),
    getFilters: (state) => state.filters,
    getStoredFilter: (state) => state.savedFilter,
    getFilteredRecipes: (state) => state.filteredRecipes,
    getVideoRecipes: (state) => state.videoRecipes,
    getSeasonalRecipes: (state) => state.seasonalRecipes,
    getIngredients: (state) => state.ingredients,
    // Hides the difference between not read and empty; use haveOwnRecipesCome where it matters.
    getUcreateRecipes: (state) => state.ucreateRecipes ?? NONE,
    // True for an empty list as well, so a page can tell that there are no recipes from still
    // waiting for them.
    haveOwnRecipesCome: (state) => state.ucreateRecipes !== undefined,
    coilConfigSelector: (state) => state.coilConfiguration,
    getSelectedCoil: (state) => state.selectedCoil,
    getShowStartGuidedCookingNotification: (state) => state.showStartGuidedCookingNotification,
    getStatistics: (state) => state.statistics,
  },
});
