import { useCallback } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { Recipe } from '@/services/model/records/Recipe';
import type { RecipeDetailParams } from '../detail/model/routes';
import { hobsSlice } from '../state/hobsSlice';
import type { Dish } from './model/dishes';

/**
 * Opens a recipe's page with a button that adds it to a shelf, instead of the start button. A dish that is on one opens
 * for the portions chosen for it.
 */
export function useOpenDish() {
  const dispatch = useAppDispatch();
  return useCallback(
    ({ idRef: id, selectedPortions }: Pick<Recipe, 'idRef'> & Partial<Dish>, params?: RecipeDetailParams) => {
      dispatch(hobsSlice.actions.retrieveRecipeDetail({ id }));
      NavigationService.navigate(Screen.RecipeDetail, {
        id,
        nPeople: selectedPortions?.toString(),
        fromMultilevelCookingSelectionRecipes: true,
        ...params,
      });
    },
    [dispatch],
  );
}
