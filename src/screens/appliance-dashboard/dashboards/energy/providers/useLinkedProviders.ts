import { useEffect } from 'react';
import { useLoader } from '@/_shared/kuv-ui/components/loader/useLoader';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useTrouble } from '@/screens/content/articles/components/useTrouble';
import { configSlice } from '@/services/configuration/state/configSlice';

const { actions, selectors } = configSlice;

/** The person's energy providers, read anew, and for a page what to show while they aren't known. */
export function useLinkedProviders() {
  const dispatch = useAppDispatch();
  const smartSolar = useAppSelector(selectors.getSmartSolar);
  const isLoading = useLoader('retrieveSmartSolar');
  const trouble = useTrouble();
  useEffect(() => void dispatch(actions.retrieveSmartSolar()), [dispatch]);
  const awaited = isLoading ? 'loading' : trouble;
  return {
    providers: smartSolar?.providers ?? [],
    page: { status: smartSolar ? undefined : awaited, onRetry: () => dispatch(actions.retrieveSmartSolar()) },
  } as const;
}
