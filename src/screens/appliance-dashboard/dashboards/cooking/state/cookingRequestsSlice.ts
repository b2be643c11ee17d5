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
  | 'ingredients'
  | 'recognition'
  | 'coilConfiguration'
  | 'statistics'
  | 'guidedCooking'
  | 'durations';

export type RequestState = 'pending' | 'done' | 'failed';

const initialState: { [Name in CookingRequest]?: RequestState } = {};

/** The status of the last reading of each kind. Needed because loaders are shared, and don't show failures. */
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
    /** Undefined until it has been requested for the active appliance. */
    getRequestState: (state, request: CookingRequest) => state[request],
  },
});
