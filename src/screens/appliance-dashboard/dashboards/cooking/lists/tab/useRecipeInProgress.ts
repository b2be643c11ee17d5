import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { getIsCookingOwnRecipe, getIsCookingRecipe } from '../../state/recipeInProgress';
import { hobsSlice } from '../../state/hobsSlice';
import { recipeIn } from '../model/recipeEntries';

const { getLastRecipes, getUcreateRecipes } = hobsSlice.selectors;
const { RECIPE_IN_PROGRESS_IMMERSIVE } = NotificationIds.COOK_ID;
const text = (name: string) => translate(`OV.RECIPE_IN_PROGRESS.IMMERSIVE.${name}`);

/** A bar that reopens the last started recipe, if that is the one cooking. */
function wayBack(state: AppState) {
  const [last = {}] = getLastRecipes(state);
  const recipe = recipeIn(last);
  if (recipe) {
    const reopen = () => NavigationService.navigate(Screen.RecipeDetail, { id: recipe.idRef });
    return getIsCookingRecipe(state, recipe) ? reopen : undefined;
  }
  const own = getUcreateRecipes(state).find(({ id }) => id === last.id_ref);
  if (!own || !getIsCookingOwnRecipe(state)) return undefined;
  return () => NavigationService.navigate(Screen.RecipeCustomDetail, { id: own.id, title: own.recipeName });
}

/** Shows a link to the recipe that is cooking, as the person may be looking for it. */
export function useRecipeInProgress() {
  const store = useStore<AppState>();
  const { immersivePopup, isAlreadyPushed } = useNotification();
  const offer = useEffectEvent(() => {
    const reopen = wayBack(store.getState());
    if (!reopen || isAlreadyPushed(RECIPE_IN_PROGRESS_IMMERSIVE)) return;
    immersivePopup(RECIPE_IN_PROGRESS_IMMERSIVE, {
      title: text('TITLE'),
      description: text('DESCRIPTION'),
      primaryButtonText: text('PRIMARY_LABEL'),
      secondaryButtonText: text('SECONDARY_LABEL'),
      onPressSecondaryButton: reopen,
    });
  });
  useEffect(() => offer(), []);
}
