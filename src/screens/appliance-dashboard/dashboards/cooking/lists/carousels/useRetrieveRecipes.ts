import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { hobsSlice } from '../../state/hobsSlice';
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
  useEffect(() => {
    if (!isFocused || !(type ?? series)) return;
    dispatch(actions.retrieveDailyRecipe());
    dispatch(actions.sendFilters({ offset: 0 }));
  }, [dispatch, isFocused, type, series]);

  return { favoriteRecipes, dailyRecipes, filteredRecipes: recipesOfSeries(found, type, series) };
}
