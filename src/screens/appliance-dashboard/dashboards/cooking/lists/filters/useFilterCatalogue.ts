import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { hobsSlice } from '../../state/hobsSlice';
import { useRequestStatus } from '../useRequestStatus';

const { actions, selectors } = hobsSlice;

/** Asks what the open appliance's recipes can be told apart by, unless that is known. Gives what a page says of it. */
export function useFilterCatalogue() {
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector((state) => !!selectors.getFilters(state));
  const status = useRequestStatus('filters');
  useEffect(() => {
    if (!isKnown) dispatch(actions.retrieveFilters());
  }, [dispatch, isKnown]);
  return { status: isKnown ? undefined : (status ?? 'failed'), onRetry: () => dispatch(actions.retrieveFilters()) };
}
