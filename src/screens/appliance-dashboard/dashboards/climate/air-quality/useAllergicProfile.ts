import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { configSlice } from '@/services/configuration/state/configSlice';

const { actions, selectors } = configSlice;

/** Reads the profile, and keeps it fresh. `status` is for a `PageFrame`. */
export function useAllergicProfile() {
  const dispatch = useAppDispatch();
  const isOffline = useIsOffline();
  const profile = useAppSelector(selectors.getAllergicProfile);
  const hasFailed = useAppSelector(selectors.getAllergicProfileUnread);
  const onRetry = () => void dispatch(actions.retrieveAllergicProfile());
  useKeptFresh(onRetry);
  const wait = hasFailed ? ('failed' as const) : ('loading' as const);
  return {
    profile,
    status: profile ? undefined : isOffline ? ('offline' as const) : wait,
    onRetry,
  };
}
