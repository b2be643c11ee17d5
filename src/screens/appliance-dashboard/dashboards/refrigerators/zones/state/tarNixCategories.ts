import { createSelector } from '@reduxjs/toolkit';
import { foodListsSlice } from '../../../food/state/foodListsSlice';
import { isSameCategory } from '../../model/tarNixSuggestions';
import { refrigeratorSlice } from '../../state/refrigeratorSlice';

/** The food categories that the TarNix room is set for. */
export const getSelectedCategoriesTarNix = createSelector(
  [refrigeratorSlice.selectors.getTarNixCategory, foodListsSlice.selectors.getFoodCategoryRefrigerator],
  (ids, categories) => ids.flatMap((id) => categories.find((category) => isSameCategory(category.id, id)) ?? []),
);
