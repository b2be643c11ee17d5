/*
 * Keeps recipes and failures in two separate records, both keyed by appliance type, so that one
 * type's outcome never touches another's.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';
import type { Recipe } from '@/services/model/records/Recipe';

/**
 * `undefined` makes readers handle a type that has no entry yet.
 */
type ByType<Value> = Record<string, Value | undefined>;

const initialState: { recipes: ByType<readonly Recipe[]>; hasFailed: ByType<boolean> } = { recipes: {}, hasFailed: {} };

/** The recipes that the dashboard of an appliance without a connection shows, by its type. */
export const contentsRecipesSlice = defineSlice({
  name: 'contentsRecipes',
  initialState,
  reducers: {
    // Removes only the failure. A list from an earlier request stays readable while the new one
    // runs.
    retrieveRecipes(state, { payload: type }: PayloadAction<string>) {
      delete state.hasFailed[type];
    },
    storeRecipes(state, { payload }: PayloadAction<{ type: string; recipes: readonly Recipe[] }>) {
      state.recipes[payload.type] = payload.recipes;
    },
    // Leaves a stored list alone, so a type can have both a list and a failure.
    storeFailure(state, { payload: type }: PayloadAction<string>) {
      state.hasFailed[type] = true;
    },
  },
  selectors: {
    getRecipesOf: (state, type: string) => state.recipes[type],
    getHasFailed: (state, type: string) => !!state.hasFailed[type],
  },
});
