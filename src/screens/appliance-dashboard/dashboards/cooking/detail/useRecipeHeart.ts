import { useEffect, useEffectEvent, useRef } from 'react';
import type { Action } from '@reduxjs/toolkit';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { demoSlice } from '@/appliances/state/demoSlice';
import { useNotification } from '@/notifications/useNotification';
import { cookingRequestsSlice } from '../state/cookingRequestsSlice';
import { hobsSlice } from '../state/hobsSlice';

const { actions, selectors } = hobsSlice;

/**
 * The favourite button's props for `RecipeHeader`. It changes only after the cloud's response, and is disabled until
 * then.
 */
export function useRecipeHeart(idRef = '') {
  const dispatch = useAppDispatch();
  const request = useAppSelector((state) => cookingRequestsSlice.selectors.getRequestState(state, 'favourite'));
  const { toastMessageV2 } = useNotification();

  const hasAsked = useRef(false);
  const tellFailure = useEffectEvent(() => toastMessageV2('', { text: translate('RECIPE_PAGE.HEART_FAILED') }));
  useEffect(() => {
    if (request === 'failed' && hasAsked.current) tellFailure();
  }, [request]);

  function ask(action: Action) {
    if (request === 'pending') return;
    hasAsked.current = true;
    dispatch(action);
  }

  return {
    idRef,
    isFavorite: useAppSelector((state) => selectors.getIsFavouriteRecipe(state, idRef)),
    isDemoMode: useAppSelector(demoSlice.selectors.getIsDemoMode),
    sendIsFavourite: (id: string) => ask(actions.sendIsFavourite(id)),
    deleteFavourite: (id: string) => ask(actions.deleteFavourite(id)),
    setShowDemoToast: (isShown: boolean) => dispatch(demoSlice.actions.setShowToast(isShown)),
  };
}
