import { useEffect } from 'react';
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { configSlice } from '@/services/configuration/state/configSlice';

const { actions, selectors } = configSlice;

/** Loads the profile on mount, and when the network is back. `status` is for a `PageFrame`. */
export function useAllergicProfile() {
  const dispatch = useAppDispatch();
  const isOffline = useIsOffline();
  const profile = useAppSelector(selectors.getAllergicProfile);
  const hasFailed = useAppSelector(selectors.getAllergicProfileUnread);
  useEffect(() => void dispatch(actions.retrieveAllergicProfile()), [dispatch, isOffline]);
  const wait = hasFailed ? ('failed' as const) : ('loading' as const);
  return {
    profile,
    status: profile ? undefined : isOffline ? ('offline' as const) : wait,
    onRetry: () => void dispatch(actions.retrieveAllergicProfile()),
  };
}
