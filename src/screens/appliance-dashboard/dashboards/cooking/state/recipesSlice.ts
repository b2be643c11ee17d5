/*
 * Keeps the cooking data that outlives a single page. Durations, infusion timers, dishes on
 * shelves and filters are records by MAC address, so one appliance's data never replaces
 * another's, while guided cooking, the KSDA recipes and the recipe detail are single values that
 * are listed for `turnTo`. Some flows need their order: a step is asked for before its start is
 * stored, and a dish that is put on a shelf waits until the meal is reported as started. Actions
 * made with `request` have no reducer of their own here.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import { turnsTo, type OneAtATime } from '@/appliances/state/turnsTo';
import type { GuidedCooking, GuidedCookingRequest } from '@/services/model/records/guidedCooking';
import type { DurationCategory, PersonalDurations, Recipe, RecipeRecord } from '@/services/model/records/Recipe';
import type { PermanentFilters } from '@/services/model/records/recipeFilters';

/**
 * The value may be `undefined`, so that readers have to handle an appliance without an entry.
 */
type ByMac<Value> = Record<string, Value | undefined>;

export interface InfusionTimer {
  /** Milliseconds since the epoch. */
  timerEnd: number;
  /** The title as it's displayed. */
  recipeTitle: string;
}

/** Of a recipe with several programs, the one that was started last. */
export interface StartedStep {
  /**
   * Missing until a first start has been accepted, even if `asked` is already set.
   */
  number?: number;
  /** Milliseconds since the epoch. */
  at?: number;
  /** Another one, whose start hasn't been accepted yet. */
  asked?: number;
}

/** A dish on one shelf of the oven. */
export type MultilevelRecipe = RecipeRecord & { selectedPortions: number };

/**
 * `owner`, from `OneAtATime`, is the key that the meal reducers and selectors use when they aren't
 * given a MAC address.
 */
interface RecipesState extends OneAtATime {
  guidedCooking: GuidedCooking;
  isGuidedCookingLoading: boolean;
  recipesKSDA?: { total?: number; recipes: readonly Recipe[] };
  isLoadingKSDA: boolean;
  durations: ByMac<PersonalDurations>;
  isLoadingDurations: boolean;
  isResettingDurations: boolean;
  infusionTimers: ByMac<InfusionTimer>;
  /** The ids of the scheduled local notifications for the timers' ends. */
  infusionNotices: ByMac<string>;
  detail?: RecipeRecord;
  /** By the recipe's `idRef`. */
  startedSteps: Record<string, StartedStep | undefined>;
  multilevel: ByMac<MultilevelRecipe[]>;
  /** Whether these dishes are still to be started. Otherwise the next choice begins anew. */
  waitingMeals: ByMac<boolean>;
  permanentFilters: ByMac<PermanentFilters>;
  preFilterNotificationCheckbox: boolean;
}

const initialState: RecipesState = {
  others: {},
  guidedCooking: {},
  isGuidedCookingLoading: false,
  isLoadingKSDA: false,
  durations: {},
  isLoadingDurations: false,
  isResettingDurations: false,
  infusionTimers: {},
  infusionNotices: {},
  startedSteps: {},
  multilevel: {},
  waitingMeals: {},
  permanentFilters: {},
  preFilterNotificationCheckbox: false,
};

/**
 * `to(field)` makes a reducer that puts the payload into that field. It suits values that are
 * replaced as a whole.
 */
const to = settersOf<RecipesState>();
/**
 * The payload of an action for one appliance, which names the record's entry to change.
 */
type Of<More> = PayloadAction<{ macAddress: string } & More>;

/** Guided cooking, and the data stored for each cooking appliance: durations, timers, shelves, filters. */
export const recipesSlice = defineSlice({
  name: 'recipes',
  initialState,
  // Not `permanentFilters`: intolerances are health data, so `permanentFilterEpics` keeps them in the secure storage.
  persist: [
    'multilevel',
    'waitingMeals',
    'infusionTimers',
    'infusionNotices',
    'startedSteps',
    'preFilterNotificationCheckbox',
  ],
  reducers: {
    turnTo: turnsTo<RecipesState>({ guidedCooking: {}, recipesKSDA: undefined, detail: undefined }),

    retrieveGuidedCooking: request<GuidedCookingRequest>(),
    storeGuidedCooking: to('guidedCooking'),
    resetGuidedCookingOptions(state) {
      state.guidedCooking = {};
    },
    setGuidedCookingLoader: to('isGuidedCookingLoading'),

    retrieveRecipes: request<{ applianceType: string; brand?: string; series?: string }>(),
    storeRecipesKSDA: to('recipesKSDA'),
    setKSDARecipesLoading: to('isLoadingKSDA'),
    storeRecipes: to('detail'),

    // Keeps the step that is running while another one is asked for. With step 1 started, asking
    // for 2 gives `{ number: 1, at, asked: 2 }`, so a start that is never accepted leaves step 1
    // as the last one.
    askForStep(state, { payload: { id, number } }: PayloadAction<{ id: string; number: number }>) {
      state.startedSteps[id] = { ...state.startedSteps[id], asked: number };
    },
    // Turns the asked step into the started one: `{ number: 1, at, asked: 2 }` becomes `{ number:
    // 2, at }` with the new time. `asked` is dropped, so a second report without a new request
    // changes nothing. The check is against `undefined` because step 0 would be a valid number.
    storeStepStarted(state, { payload: { id, at } }: PayloadAction<{ id: string; at: number }>) {
      const number = state.startedSteps[id]?.asked;
      if (number !== undefined) state.startedSteps[id] = { number, at };
    },

    getAllPersonalizedHabitsDurationAction: request<DurationCategory | undefined>(),
    updateHabitDurationAction: request<{
      recipeId?: string;
      guidedCookingSelection?: string;
      category?: DurationCategory;
    }>(),
    resetCustomDurationsRecipesAction: request<{
      arrayItemsToDelete: readonly string[];
      category?: DurationCategory;
    }>(),
    // Replaces all durations of the appliance; nothing is merged with the earlier ones.
    storeAllPersonalizedHabitsRecipesDurationAction(
      state,
      { payload }: Of<{ dataRecipesCustomized: PersonalDurations }>,
    ) {
      state.durations[payload.macAddress] = payload.dataRecipesCustomized;
    },
    setGetAllPersonalizedRecipesDurationHabitsLoading: to('isLoadingDurations'),
    setResetCustomDurationsHabitsRecipesLoading: to('isResettingDurations'),

    // There is one timer for each appliance, and a new one replaces it. The id is only the key and
    // isn't stored in the timer.
    setInfusionTimer(state, { payload }: PayloadAction<{ activeApplianceId: string } & InfusionTimer>) {
      const { activeApplianceId, ...timer } = payload;
      state.infusionTimers[activeApplianceId] = timer;
    },
    // The notice's id is in a record of its own and stays, so it can still be read after the timer
    // is gone.
    deleteInfusionTimer(state, { payload }: PayloadAction<{ activeApplianceId: string }>) {
      delete state.infusionTimers[payload.activeApplianceId];
    },
    storeInfusionNotice(state, { payload }: Of<{ id: string }>) {
      state.infusionNotices[payload.macAddress] = payload.id;
    },
    /** `endTimer` is a date and time. */
    handleInfusionTimerNotificationAction: request<{ applianceID: string; recipeTitle: string; endTimer: string }>(),

    /** Adds the dish to the next free shelf, or replaces the one at `index`. */
    storeRecipeMultilevelCookingRecipesSession(state, { payload }: Of<{ recipe: MultilevelRecipe; index?: number }>) {
      // Without an index, `splice` starts at the end, where there is nothing to remove, and
      // appends: the third dish goes to index 2 of two shelves. With index 0 the first dish is
      // removed and the new one takes its place.
      const shelves = (state.multilevel[payload.macAddress] ??= []);
      shelves.splice(payload.index ?? shelves.length, 1, payload.recipe);
      state.waitingMeals[payload.macAddress] = true;
    },
    /** Takes the dish's index on the active oven. */
    deleteStoredRecipeMultilevelCookingRecipesSession: request<number>(),
    // Later dishes move up by one, so an index that was read before a removal may mean another
    // dish afterwards. Without a list nothing happens.
    removeMultilevelRecipe(state, { payload }: Of<{ index: number }>) {
      state.multilevel[payload.macAddress]?.splice(payload.index, 1);
    },
    // Only the mark goes. The dishes stay, so they can still be shown while the meal is cooking.
    storeMealStarted(state, { payload: macAddress }: PayloadAction<string>) {
      delete state.waitingMeals[macAddress];
    },
    // Clears the shelves of the current owner alone; other ovens keep theirs.
    resetMultilevelCookingSessionAction(state) {
      delete state.multilevel[state.owner ?? ''];
    },

    restorePermanentFilters: to('permanentFilters'),
    storePermanentFilters(state, { payload }: Of<{ permanentFilters: PermanentFilters }>) {
      state.permanentFilters[payload.macAddress] = payload.permanentFilters;
    },
    // Afterwards `getKeptFilter` finds `undefined` for this appliance, which `dietOf` treats as a
    // filter without restrictions.
    deletePermanentFilter(state, { payload: macAddress }: PayloadAction<string>) {
      delete state.permanentFilters[macAddress];
    },
    toggleOnPreFilterCooking: to('preFilterNotificationCheckbox'),
  },
  selectors: {
    guidedCookingSelector: (state) => state.guidedCooking,
    guidedCookingLoading: (state) => state.isGuidedCookingLoading,
    getRecipesKSDA: (state) => state.recipesKSDA,
    getIsLoadingAllRecipesKSDA: (state) => state.isLoadingKSDA,
    recipesDetail: (state) => state.detail,
    // `undefined` for a recipe of which no step has been asked for.
    getStartedStep: (state, id: string) => state.startedSteps[id],
    getStoredPersonalizedHabitsRecipes: (state) => state.durations,
    getIsLoadingAllRecipesPersonalizedDurationsHabits: (state) => state.isLoadingDurations,
    getIsLoadingResetCustomDurationHabitsRecipesLoading: (state) => state.isResettingDurations,
    getInfusionTimer: (state) => state.infusionTimers,
    getInfusionNotice: (state, macAddress: string) => state.infusionNotices[macAddress],
    getMultilevelCookingRecipesSession: (state) => state.multilevel,
    // A missing mark counts as started, so this is also true for an appliance for which no dish
    // has been chosen yet.
    isMealStarted: (state) => !state.waitingMeals[state.owner ?? ''],
    getPermanentFiltersCooking: (state) => state.permanentFilters,
    getPreFilterNotificationCheckbox: (state) => state.preFilterNotificationCheckbox,
  },
});
