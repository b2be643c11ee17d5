/*
 * Requests the linked providers when a screen mounts and reads them from the store, with a status
 * and a retry for the page.
 */
import { useEffect } from 'react';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { configSlice } from '@/services/configuration/state/configSlice';

const { actions, selectors } = configSlice;

/** Reloads the person's energy providers. Returns the page's status until they are loaded. */
export function useLinkedProviders() {
  const dispatch = useAppDispatch();
  const smartSolar = useAppSelector(selectors.getSmartSolar);
  const isLoading = useLoader('retrieveSmartSolar');
  useEffect(() => void dispatch(actions.retrieveSmartSolar()), [dispatch]);
  // Used only while the store has no providers' data, so a reload keeps showing the existing list,
  // even if it fails.
  const awaited = isLoading ? 'loading' : 'failed';
  return {
    providers: smartSolar?.providers ?? [],
    page: { status: smartSolar ? undefined : awaited, onRetry: () => dispatch(actions.retrieveSmartSolar()) },
  } as const;
}
