/*
 * Gives a page its recipe, the loading status, the number of people and the running timer, all
 * matched against the recipe's id. What the store holds for another recipe is returned as
 * undefined.
 */
import { useIsFocused } from '@react-navigation/native';
import { useAsked } from '@/_shared/blocks/page-status/useAsked';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import '@/services/clients/recipes/recipeTexts';
import { hobsSlice } from '../../cooking/state/hobsSlice';
import { refrigeratorSlice } from '../state/refrigeratorSlice';

const { actions, selectors } = refrigeratorSlice;

/** The store only has one recipe, so the focused page requests its own. */
export function useAssistedRecipe(id: string) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const stored = useAppSelector(selectors.getAssistedRecipeDetail);
  const recipe = stored?.idRef === id ? stored : undefined;
  // A page in the background counts as having its recipe. Otherwise two open pages would keep
  // requesting theirs and replace each other's in the store.
  const page = useAsked({
    isThere: !!recipe || !isFocused,
    isLoading: useAppSelector(selectors.getLoadingAssistedRecipe),
    ask: () => dispatch(actions.retrieveAssistedRecipeDetail({ id })),
  });
  const timer = useAppSelector(selectors.getAssistedRecipeTimer);
  return {
    recipe,
    page,
    nPeople: useAppSelector((state) => hobsSlice.selectors.getNumberPeople(state, id)),
    recipeTimer: timer?.recipeId === id ? timer : undefined,
  };
}
