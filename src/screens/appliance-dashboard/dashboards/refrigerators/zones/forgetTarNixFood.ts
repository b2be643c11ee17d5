import type { AppThunk } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { foodListsSlice } from '../../food/state/foodListsSlice';
import { getSelectedCategoriesTarNix } from './state/tarNixCategories';

/** The active refrigerator's TarNix room is set by hand or for a recipe, so no longer for the food in it. */
export const forgetTarNixFood = (): AppThunk => (dispatch, getState) => {
  const macAddress = appliancesSlice.selectors.getActiveApplianceId(getState());
  if (macAddress && getSelectedCategoriesTarNix(getState()).length > 0)
    dispatch(foodListsSlice.actions.updateFoodCategoryTarNix({ macAddress, categories: [] }));
};
