import { useAsked } from '@/_shared/blocks/page-status/useAsked';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { getPreferences } from '../state/wineSelectors';

/** The taste profile for the active cellar. `page` is the status until it's loaded. */
export function useTaste() {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(getPreferences);
  const page = useAsked({
    isThere: !!profile,
    isLoading: useLoader('retrievePreferences'),
    ask: () => dispatch(wineCellarSlice.actions.retrievePreferences()),
  });
  return { profile, page };
}
