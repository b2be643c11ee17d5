import { createAction } from '@reduxjs/toolkit';

type Recipes = readonly unknown[] | undefined;

/** What the recipes of hobs are given. Their slice takes these over when it comes. */
export const storeAllRecipes = createAction<Recipes>('hobs/STORE_ALL_RECIPES');
export const storeFavouriteRecipes = createAction<Recipes>('hobs/STORE_FAVOURITE_RECIPES');
export const storeLastRecipes = createAction<Recipes>('hobs/STORE_LAST_RECIPES');
export const storeUcreateRecipe = createAction<Recipes>('hobs/STORE_UCREATE_RECIPE');
export const resetFilteredRecipes = createAction('hobs/RESET_FILTERED_RECIPES');
/** One page; `next` tells whether there may be another. */
export const storedFilteredRecipes = createAction<{ total: number; data: readonly unknown[]; next: boolean }>(
  'hobs/STORED_FILTERED_RECIPES',
);
