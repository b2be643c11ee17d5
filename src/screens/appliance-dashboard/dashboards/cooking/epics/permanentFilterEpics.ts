import type { Action } from '@reduxjs/toolkit';
import { defer, mergeMap } from 'rxjs';
import { personalSecret } from '@/account/session/personalStorage';
import { authSlice } from '@/account/state/authSlice';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import type { PermanentFilters } from '@/services/model/records/recipeFilters';
import { NO_RECIPES } from '../model/RecipePages';
import { hobsSlice } from '../state/hobsSlice';
import { recipesSlice } from '../state/recipesSlice';

const { actions, selectors } = recipesSlice;

const kept = personalSecret<Record<string, PermanentFilters | undefined>>('recipeFilters');

/**
 * Recipe pages only open after this, as somebody may rely on a filter for an intolerance. A failure is thrown for the same
 * reason.
 */
export async function restorePermanentFilters() {
  const filters = await kept.get();
  if (filters) getStore().dispatch(actions.restorePermanentFilters(filters));
}

export const permanentFilterEpics = [
  // For a later sign-in, when this code has already been loaded.
  defineEpic('restorePermanentFilters', authSlice.actions.setLoggedIn, 'latest', ({ payload: isIn }) =>
    isIn
      ? untilSessionEnds(defer(kept.get)).pipe(
          mergeMap((filters) => (filters ? [actions.restorePermanentFilters(filters)] : [])),
        )
      : [],
  ),

  defineEpic<Action>(
    'keepPermanentFilters',
    [actions.storePermanentFilters, actions.deletePermanentFilter],
    'sideBySide',
    (_, state) => silently(kept.set(selectors.getPermanentFiltersCooking(state))),
  ),

  // The lists are requested again, but that may fail.
  defineEpic('forgetUnsuitedRecipes', actions.storePermanentFilters, 'latest', () => [
    hobsSlice.actions.storeVideoRecipes(NO_RECIPES),
    hobsSlice.actions.storeSeasonalRecipes(NO_RECIPES),
    actions.storeRecipesKSDA(undefined),
  ]),
];
