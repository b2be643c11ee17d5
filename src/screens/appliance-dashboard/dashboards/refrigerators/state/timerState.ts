/*
 * Holds the part of the refrigerator slice for assisted recipes, drinks and their timers, as
 * initial values, case reducers and selectors that refrigeratorSlice spreads in beside the other
 * parts. A retrieve or set action asks for something, and a store action puts the result in the
 * state for the selectors to read. Two of the retrieve actions also raise a loading flag, which
 * stays up until the matching setLoading action lowers it.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { request, settersOf } from '@/app/core/defineSlice';
import type { AssistedRecipeTimerRequest } from '@/appliances/model/AssistedRecipeTimerRequest';
import type { DrinkOptions, DrinkOptionsRequest } from '@/services/model/records/drinkOptions';
import type { Recipe, RecipeRecord, RecipeStep } from '@/services/model/records/Recipe';
import type { RunningTimer, StepTimer } from '@/services/model/records/recipeTimer';
import type { TimerEnd } from '../drinks/model/DrinkTimer';

/** The running step of a recipe. */
export interface AssistedRecipeTimer extends RunningTimer {
  recipeDetail: Partial<RecipeRecord>;
  recipeStepId: number;
  steps: readonly RecipeStep[];
  /**
   * Turned true by setExpiredAssistedRecipeTimer; storing a new timer object without it clears the
   * mark.
   */
  isExpired?: boolean;
}

/** The last step that this phone has started: the service may not name the end of its timer. */
export type StartedStep = Pick<StepTimer, 'recipeId' | 'recipeStepId'> & { macAddress: string; endsAt: string };

/** State that belongs to one refrigerator. */
export const recipeUnderWay = {
  assistedRecipeDetail: null as RecipeRecord | null,
  assistedRecipeTimer: null as AssistedRecipeTimer | null,
  /** The result of starting a timer, until it has been shown. */
  recipeTimerOutcome: null as 'started' | 'failed' | 'unconfirmed' | null,
};

/**
 * A field placed here rather than in recipeUnderWay keeps its value when the slice turns to
 * another refrigerator. That holds for startedRecipeStep, which the slice also persists, so its
 * macAddress has to tell which appliance it is about.
 */
export const timerState = {
  ...recipeUnderWay,
  startedRecipeStep: null as StartedStep | null,
  assistedRecipes: [] as readonly Recipe[],
  loadingAssistedRecipe: false,
  smartDrinkOptions: null as DrinkOptions | null,
  loadingSmartDrinkOptions: false,
  showEndTimerModal: false,
};
/**
 * The type is inferred from the initial values, so each null or empty list needs its cast: without
 * it the field would accept nothing else.
 */
type State = typeof timerState;

const to = settersOf<State>();

/** Assisted recipes and drinks. */
export const timerCases = {
  retrieveAllRecipes: request(),
  storeRefRecipes: to('assistedRecipes'),
  // The reducer ignores the id, but the parameter gives the action its payload type. The former
  // detail stays in the store while the flag is up.
  retrieveAssistedRecipeDetail(state: State, _asked: PayloadAction<{ id: string }>) {
    state.loadingAssistedRecipe = true;
  },
  setLoadingAssistedRecipe: to('loadingAssistedRecipe'),
  storeAssistedRecipeDetail: to('assistedRecipeDetail'),
  retrieveAssistedRecipeTimer: request(),
  setAssistedRecipeTimer: request<AssistedRecipeTimerRequest>(),
  storeStartedRecipeStep: to('startedRecipeStep'),
  storeRecipeTimerOutcome: to('recipeTimerOutcome'),
  storeAssistedRecipeTimer: to('assistedRecipeTimer'),
  // The timer can already be null, for instance after a turn to another refrigerator, and the
  // action then changes nothing.
  setExpiredAssistedRecipeTimer(state: State) {
    if (state.assistedRecipeTimer) state.assistedRecipeTimer.isExpired = true;
  },

  retrieveSmartDrinkOptions(state: State, _where: PayloadAction<DrinkOptionsRequest>) {
    state.loadingSmartDrinkOptions = true;
  },
  storeSmartDrinkOptions: to('smartDrinkOptions'),
  setLoadingSmartDrinkOptions: to('loadingSmartDrinkOptions'),
  setTimerEndNotification: request<TimerEnd>(),
  storeShowEndTimerModal: to('showEndTimerModal'),
};

export const timerSelectors = {
  getRefRecipeStored: (state: State) => state.assistedRecipes,
  getAssistedRecipeDetail: (state: State) => state.assistedRecipeDetail,
  getLoadingAssistedRecipe: (state: State) => state.loadingAssistedRecipe,
  getStartedRecipeStep: (state: State) => state.startedRecipeStep,
  getRecipeTimerOutcome: (state: State) => state.recipeTimerOutcome,
  getAssistedRecipeTimer: (state: State) => state.assistedRecipeTimer,
  getSmartDrinkOptions: (state: State) => state.smartDrinkOptions,
  getLoadingSmartDrinkOptions: (state: State) => state.loadingSmartDrinkOptions,
  getShowEndTimerModal: (state: State) => state.showEndTimerModal,
};
