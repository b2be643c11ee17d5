import { useAsked } from '@/_shared/blocks/page-status/useAsked';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { getPreferences } from '../state/wineSelectors';
import { completionOf } from './model/suggestedWines';

/**
 * The taste profile for the active cellar, and the percentage of it that is known. `page` is the status until it's
 * loaded. Answers that were given on another phone may not be known, only that they were.
 */
export function useTaste() {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(getPreferences);
  const page = useAsked({
    isThere: !!profile,
    isLoading: useLoader('retrievePreferences'),
    ask: () => dispatch(wineCellarSlice.actions.retrievePreferences()),
  });
  const isMarked = useFromAppliance((cellar) => Number(cellar?.attributes?.completeMyTasteProfile) === 1);
  return { profile, completion: completionOf(profile) || (isMarked ? 100 : 0), page };
}
