import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

export type CookingRequest =
  | 'recipeDetail'
  | 'dailyRecipe'
  | 'filters'
  | 'search'
  | 'videoRecipes'
  | 'seasonalRecipes'
  | 'ksdaRecipes'
  | 'assistedRecipes'
  | 'favourite'
  | 'ownRecipe'
  | 'ingredients'
  | 'mainIngredients'
  | 'recipesWithIngredients'
  | 'recognition'
  | 'coilConfiguration'
  | 'statistics'
  | 'guidedCooking'
  | 'durations'
  | 'durationUpdate'
  | 'durationsReset';

export type RequestState = 'pending' | 'done' | 'failed';

const initialState: { [Name in CookingRequest]?: RequestState } = {};

/** How the last request of each kind stands. Loaders are shared among several, and don't tell a failure from an answer. */
export const cookingRequestsSlice = defineSlice({
  name: 'cookingRequests',
  initialState,
  reducers: {
    setRequestState(state, { payload }: PayloadAction<{ request: CookingRequest; is: RequestState | undefined }>) {
      state[payload.request] = payload.is;
    },
    forgetRequests: (_state) => initialState,
  },
  selectors: {
    /** Nothing until it has been asked for the open appliance. */
    getRequestState: (state, request: CookingRequest) => state[request],
  },
});
