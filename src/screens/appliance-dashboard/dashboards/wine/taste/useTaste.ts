import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useLoader } from '@/_shared/kuv-ui/components/loader/useLoader';
import { useAsked } from '@/screens/home/components/useAsked';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { getPreferences } from '../state/wineSelectors';

/** What is stored of the person's taste for the open cellar; until it has come, `page` tells why it hasn't. */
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
