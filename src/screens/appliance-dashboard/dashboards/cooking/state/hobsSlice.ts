import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';
import type { Recipe } from '@/services/model/records/Recipe';

interface FilteredRecipes {
  total: number;
  data: readonly Recipe[];
  /** There may be another page. */
  next: boolean;
}

const noneFound: FilteredRecipes = { total: 0, data: [], next: false };

interface HobsState {
  recipes: readonly Recipe[];
  favouriteRecipes: readonly Recipe[];
  lastRecipes: readonly Recipe[];
  /** The person's own. */
  ucreateRecipes: readonly unknown[];
  filteredRecipes: FilteredRecipes;
}

const initialState: HobsState = {
  recipes: [],
  favouriteRecipes: [],
  lastRecipes: [],
  ucreateRecipes: [],
  filteredRecipes: noneFound,
};

/** The recipes of hobs and ovens. */
export const hobsSlice = defineSlice({
  name: 'hobs',
  initialState,
  reducers: {
    storeAllRecipes(state, { payload = [] }: PayloadAction<readonly Recipe[] | undefined>) {
      state.recipes = payload;
    },
    storeFavouriteRecipes(state, { payload = [] }: PayloadAction<readonly Recipe[] | undefined>) {
      state.favouriteRecipes = payload;
    },
    storeLastRecipes(state, { payload = [] }: PayloadAction<readonly Recipe[] | undefined>) {
      state.lastRecipes = payload;
    },
    storeUcreateRecipe(state, { payload = [] }: PayloadAction<readonly unknown[] | undefined>) {
      state.ucreateRecipes = payload;
    },
    storedFilteredRecipes(state, { payload }: PayloadAction<FilteredRecipes>) {
      state.filteredRecipes = payload;
    },
    resetFilteredRecipes(state) {
      state.filteredRecipes = noneFound;
    },
  },
  selectors: {
    getRecipeStored: (state) => state.recipes,
    getFavouriteRecipes: (state) => state.favouriteRecipes,
    getLastRecipes: (state) => state.lastRecipes,
    getUcreateRecipes: (state) => state.ucreateRecipes,
    getFilteredRecipes: (state) => state.filteredRecipes,
  },
});
