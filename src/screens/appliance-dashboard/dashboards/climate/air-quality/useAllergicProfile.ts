import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useIsOffline } from '@/screens/support/useIsOffline';
import { configSlice } from '@/services/configuration/state/configSlice';

const { actions, selectors } = configSlice;

/** Reads the profile on opening and with the network. Until it's there, `status` is what a `PageFrame` needs. */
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
