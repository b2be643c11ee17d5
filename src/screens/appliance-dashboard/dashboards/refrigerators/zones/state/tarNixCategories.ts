import { createSelector } from '@reduxjs/toolkit';
import { foodListsSlice } from '../../../food/state/foodListsSlice';
import { refrigeratorSlice } from '../../state/refrigeratorSlice';

/** The food categories that the TarNix room is set for. */
export const getSelectedCategoriesTarNix = createSelector(
  [refrigeratorSlice.selectors.getTarNixCategory, foodListsSlice.selectors.getFoodCategoryRefrigerator],
  (ids, categories) => ids.flatMap((id) => categories.find((category) => category.id === id) ?? []),
);
