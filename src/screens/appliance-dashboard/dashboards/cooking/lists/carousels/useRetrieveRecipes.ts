/*
 * Searches with the kept diet whenever the screen has the focus, and returns the stored results
 * together with the favourites and the recipe of the day. The effect runs only the search; the
 * recipe of the day is requested here just on a retry.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { hobsSlice } from '../../state/hobsSlice';
import { dietOf, getKeptFilter } from '../../state/keptDiet';
import { recipesOfSeries } from '../model/recipeEntries';

const { actions, selectors } = hobsSlice;

/** Loads a short selection of recipes for the active appliance. */
export function useRetrieveRecipes() {
  const dispatch = useAppDispatch();
  const type = useAppSelector(getActiveApplianceType);
  const series = useAppSelector((state) => appliancesSlice.selectors.getActiveAppliance(state)?.series);
  const favoriteRecipes = useAppSelector(selectors.getFavouriteRecipes);
  const dailyRecipes = useAppSelector(selectors.getDailyrecipe);
  const found = useAppSelector(selectors.getFilteredRecipes);

  // The pages opened from here store their search results in the same list, so it's reloaded on return.
  const isFocused = useIsFocused();
  const keptFilter = useAppSelector(getKeptFilter);
  const load = useCallback(() => {
    // The offset comes after the spread, so nothing in the diet can replace it and the list is
    // loaded from its start.
    dispatch(actions.sendFilters({ ...dietOf(keptFilter), offset: 0 }));
  }, [dispatch, keptFilter]);
  useEffect(() => {
    // Nothing is searched in the background or while both type and series are unknown. `retry`
    // skips this check.
    if (isFocused && (type ?? series)) load();
  }, [load, isFocused, type, series]);

  function retry() {
    dispatch(actions.retrieveDailyRecipe());
    load();
  }
  return { favoriteRecipes, dailyRecipes, filteredRecipes: recipesOfSeries(found, type, series), retry };
}
