/*
 * Gathers the catalogue's lists from the store and draws one section for each, with a single note
 * above them if something couldn't be loaded. Videos and seasonal recipes are requested on mount
 * and whenever the kept filter changes. The sections read the store, so recipes from an earlier
 * request stay visible when a later one fails.
 */
import { useCallback, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NotLoadedNote } from '../../../../contents-only/components/NotLoadedNote';
import { hobsSlice } from '../../state/hobsSlice';
import { getKeptFilter } from '../../state/keptDiet';
import { DailyRecipe } from '../carousels/DailyRecipe';
import { recipesIn } from '../model/recipeEntries';
import { useSeasonalRecipes } from '../seasonal/useSeasonalRecipes';
import { useRequestStatus } from '../useRequestStatus';
import { RecipeSection } from './RecipeSection';

const { actions, selectors } = hobsSlice;

/** The recipe catalogue's sections: recipe of the day, favourites, last used, seasonal, with video. */
export function CatalogueRecipes() {
  const dispatch = useAppDispatch();
  const daily = useAppSelector(selectors.getDailyrecipe);
  // `recipesIn` builds a new array on each call, so it is applied outside the selector; inside,
  // every store change would redraw the component.
  const favourites = recipesIn(useAppSelector(selectors.getFavouriteRecipes));
  const last = recipesIn(useAppSelector(selectors.getLastRecipes));
  const videos = useAppSelector(selectors.getVideoRecipes);
  const seasonal = useAppSelector(selectors.getSeasonalRecipes);
  const statuses = {
    daily: useRequestStatus('dailyRecipe'),
    videos: useRequestStatus('videoRecipes'),
    seasonal: useRequestStatus('seasonalRecipes'),
  };
  // The hook requests the first page by itself; the returned function is kept for `retry`.
  const loadSeasonal = useSeasonalRecipes();

  const keptFilter = useAppSelector(getKeptFilter);
  // Keeps its identity between renders, so the effect below doesn't run again on each of them.
  const loadVideos = useCallback(() => void dispatch(actions.retrieveVideoRecipes({ offset: 0 })), [dispatch]);
  useEffect(loadVideos, [loadVideos, keptFilter]);

  // Repeats all three requests, including those that have succeeded.
  function retry() {
    dispatch(actions.retrieveDailyRecipe());
    loadVideos();
    loadSeasonal(0);
  }

  // An entry is false once there is something to show, otherwise it is the request's status. A
  // failed video request counts with no videos in the store, but not with one.
  const missing = [
    !daily && statuses.daily,
    !videos.data.length && statuses.videos,
    !seasonal.data.length && statuses.seasonal,
  ];
  // A request without a status hasn't failed, and one that is still loading may yet succeed.
  const hasFailed = missing.some((status) => status && status !== 'loading');
  return (
    <>
      {hasFailed && <NotLoadedNote title="CONTENTS.NO_RECIPES" onRetry={retry} />}
      <DailyRecipe recipe={daily} hasLink />
      <RecipeSection
        section="SEASONAL_RECIPES"
        recipes={seasonal.data}
        recipesLength={seasonal.total}
        isLoading={statuses.seasonal === 'loading'}
      />
      <RecipeSection section="FAVORITES" recipes={favourites} recipesLength={favourites.length} />
      <RecipeSection section="LAST" recipes={last} recipesLength={last.length} />
      <RecipeSection section="VIDEO" recipes={videos.data} isLoading={statuses.videos === 'loading'} />
    </>
  );
}
