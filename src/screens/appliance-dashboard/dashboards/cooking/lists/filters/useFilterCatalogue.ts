import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { hobsSlice } from '../../state/hobsSlice';
import { useRequestStatus } from '../useRequestStatus';

const { actions, selectors } = hobsSlice;

/**
 * Loads the filter options for the active appliance's recipes, unless they are in the store. Returns the page's status.
 */
export function useFilterCatalogue() {
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector((state) => !!selectors.getFilters(state));
  const status = useRequestStatus('filters');
  useEffect(() => {
    if (!isKnown) dispatch(actions.retrieveFilters());
  }, [dispatch, isKnown]);
  return { status: isKnown ? undefined : (status ?? 'failed'), onRetry: () => dispatch(actions.retrieveFilters()) };
}
