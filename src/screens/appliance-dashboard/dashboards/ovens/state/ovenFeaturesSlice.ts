import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';
import type { Recipe } from '@/services/model/records/Recipe';

interface OvenFeaturesState {
  jollyFunction?: unknown;
  recipes: readonly Recipe[];
}

const initialState: OvenFeaturesState = { recipes: [] };

/** What the oven that is open offers beside its programs. */
export const ovenFeaturesSlice = defineSlice({
  name: 'ovenFeatures',
  initialState,
  reducers: {
    storeJollyFunction(state, { payload }: PayloadAction<unknown>) {
      state.jollyFunction = payload;
    },
    storeAllRecipes(state, { payload = [] }: PayloadAction<readonly Recipe[] | undefined>) {
      state.recipes = payload;
    },
  },
  selectors: {
    getJollyFunction: (state) => state.jollyFunction,
    getOvenRecipes: (state) => state.recipes,
  },
});
