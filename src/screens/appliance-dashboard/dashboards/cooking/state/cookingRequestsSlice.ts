import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';
import { turnsTo, type OneAtATime } from '@/appliances/state/turnsTo';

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

interface CookingRequestsState extends OneAtATime {
  requests: { [Name in CookingRequest]?: RequestState };
}

const initialState: CookingRequestsState = { requests: {}, others: {} };

const turn = turnsTo<CookingRequestsState>({ requests: {} });

/** The status of the last reading of each kind. Needed because loaders are shared, and don't show failures. */
export const cookingRequestsSlice = defineSlice({
  name: 'cookingRequests',
  initialState,
  reducers: {
    setRequestState({ requests }, { payload }: PayloadAction<{ request: CookingRequest; is: RequestState }>) {
      requests[payload.request] = payload.is;
    },
    /** A response that comes while another appliance is open is ignored, so its page then offers to try again. */
    turnTo(state, action: PayloadAction<string>) {
      const { owner, requests } = state;
      turn(state, action);
      if (owner === undefined || owner === action.payload) return;
      for (const name of Object.keys(requests) as CookingRequest[])
        if (requests[name] === 'pending') requests[name] = 'failed';
    },
  },
  selectors: {
    /** Undefined until it has been requested for the active appliance. */
    getRequestState: (state, request: CookingRequest) => state.requests[request],
  },
});
