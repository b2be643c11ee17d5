import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { useInSight } from '@/_shared/design-system/components/overlay/useInSight';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { usePageNotification } from '@/notifications/usePageNotification';
import { getIsCookingOwnRecipe, getIsCookingRecipe } from '../../state/recipeInProgress';
import { hobsSlice } from '../../state/hobsSlice';
import { recipeIn } from '../model/recipeEntries';

const { getLastRecipes, getUcreateRecipes } = hobsSlice.selectors;
const { RECIPE_IN_PROGRESS_IMMERSIVE } = NotificationIds.COOK_ID;
const text = (name: string) => translate(`OV.RECIPE_IN_PROGRESS.IMMERSIVE.${name}`);

/** The last started recipe, and a way to its page, if that is the one cooking. */
function wayBack(state: AppState) {
  const [last = {}] = getLastRecipes(state);
  const recipe = recipeIn(last);
  if (recipe) {
    const { idRef: id } = recipe;
    const reopen = () => NavigationService.navigate(Screen.RecipeDetail, { id });
    return getIsCookingRecipe(state, recipe) ? { id, reopen } : undefined;
  }
  const own = getUcreateRecipes(state).find(({ id }) => id === last.id_ref);
  if (!own || !getIsCookingOwnRecipe(state)) return undefined;
  const { id, recipeName: title } = own;
  return { id, reopen: () => NavigationService.navigate(Screen.RecipeCustomDetail, { id, title }) };
}

/** Shows a link to the recipe that is cooking when the tab is opened, as the person may be looking for it. */
export function useRecipeInProgress() {
  const store = useStore<AppState>();
  const { immersivePopup, isAlreadyPushed } = usePageNotification();
  const cooking = useAppSelector((state) => wayBack(state)?.id);
  const offered = useRef<string>(undefined);
  const offer = useEffectEvent(() => {
    const found = wayBack(store.getState());
    if (!found || found.id === offered.current || isAlreadyPushed(RECIPE_IN_PROGRESS_IMMERSIVE)) return;
    const settle = () => void (offered.current = found.id);
    immersivePopup(RECIPE_IN_PROGRESS_IMMERSIVE, {
      title: text('TITLE'),
      description: text('DESCRIPTION'),
      primaryButtonText: text('PRIMARY_LABEL'),
      secondaryButtonText: text('SECONDARY_LABEL'),
      onPressSecondaryButton() {
        settle();
        found.reopen();
      },
      completeImmersivePopup: settle,
    });
  });

  // Answered once for each cooking: the tab stays mounted while others are open.
  useEffect(() => {
    if (!cooking) offered.current = undefined;
  }, [cooking]);
  const isInSight = useInSight();
  // A layout effect, as in `usePageNotification`: it offers again when the tab comes back.
  useLayoutEffect(() => {
    if (isInSight) offer();
  }, [isInSight]);
}
