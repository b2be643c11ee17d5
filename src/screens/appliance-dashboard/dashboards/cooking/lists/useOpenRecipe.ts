/*
 * Turns a press on a recipe into three steps: it reports the press to analytics, requests the
 * recipe's detail and opens its page.
 */
import { useCallback } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import type { Recipe } from '@/services/model/records/Recipe';
import { hobsSlice } from '../state/hobsSlice';

/** Returns the press handler for a recipe in any list. */
export function useOpenRecipe(fromSaC = false) {
  const dispatch = useAppDispatch();
  return useCallback(
    ({ idRef: id, title, course }: Recipe) => {
      const ctaType = MixpanelCtaTypes.ENTER_RECIPE;
      // `title` is a text key, so `recipeKey` is the same in each language while `recipeName` is
      // the text the person reads.
      mixpanelCtaInteraction({ ctaType, foodType: course, recipeKey: title, recipeName: translate(title) });
      dispatch(hobsSlice.actions.retrieveRecipeDetail({ id }));
      // `fromSaC` is left out of the parameters unless it is true.
      NavigationService.navigate(Screen.RecipeDetail, { id, ...(fromSaC && { fromSaC }) });
    },
    [dispatch, fromSaC],
  );
}
