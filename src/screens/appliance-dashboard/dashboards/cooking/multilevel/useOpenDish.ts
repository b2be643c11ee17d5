import { useCallback } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { hobsSlice } from '../state/hobsSlice';
import type { RecipeDetailParams } from '../detail/model/routes';

/** Opens a recipe's page with a button that adds it to a shelf, instead of the start button. */
export function useOpenDish() {
  const dispatch = useAppDispatch();
  return useCallback(
    ({ idRef: id }: { idRef: string }, params?: RecipeDetailParams) => {
      dispatch(hobsSlice.actions.retrieveRecipeDetail({ id }));
      NavigationService.navigate(Screen.RecipeDetail, { id, fromMultilevelCookingSelectionRecipes: true, ...params });
    },
    [dispatch],
  );
}
