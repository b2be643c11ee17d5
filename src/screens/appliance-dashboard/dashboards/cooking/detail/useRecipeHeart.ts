/*
 * Connects the favourite button to the store. It reads whether the recipe is a favourite, sends
 * both kinds of change through one shared useChange, and shows a toast when a change has failed.
 */
import { useEffect, useEffectEvent } from 'react';
import { failureText } from '@/_shared/blocks/change/failureText';
import { useChange } from '@/_shared/blocks/change/useChange';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import { useNotification } from '@/notifications/useNotification';
import { hobsSlice } from '../state/hobsSlice';

const { actions, selectors } = hobsSlice;

/**
 * The favourite button's props for `RecipeHeader`. It changes only after the cloud's response, and is disabled until
 * then.
 */
export function useRecipeHeart(idRef = '') {
  const dispatch = useAppDispatch();
  const { submit, hasFailed, outcome } = useChange({ isOnlyShownInDemo: true });
  const { toastMessageV2 } = useNotification();

  // As an effect event it reads the current outcome without making it a dependency. The effect
  // therefore runs when hasFailed changes, not when the outcome or the toast function does.
  const tellFailure = useEffectEvent(() =>
    toastMessageV2('', { text: failureText(outcome, 'RECIPE_PAGE.HEART_FAILED') }),
  );
  useEffect(() => {
    if (hasFailed) tellFailure();
  }, [hasFailed]);

  return {
    idRef,
    isFavorite: useAppSelector((state) => selectors.getIsFavouriteRecipe(state, idRef)),
    isDemoMode: useAppSelector(demoSlice.selectors.getIsDemoMode),
    // Adding and deleting share one submit, so a failure of either leads to the same toast.
    sendIsFavourite: (id: string) => submit(actions.sendIsFavourite(id)),
    deleteFavourite: (id: string) => submit(actions.deleteFavourite(id)),
    setShowDemoToast: (isShown: boolean) => dispatch(demoSlice.actions.setShowToast(isShown)),
  };
}
