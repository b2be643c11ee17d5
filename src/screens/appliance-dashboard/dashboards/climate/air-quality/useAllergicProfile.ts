/*
 * Combines the stored profile, the stored failure and the connection into one status. A stored
 * profile wins over both, so it stays on show when a later read fails.
 */
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { configSlice } from '@/services/configuration/state/configSlice';

const { actions, selectors } = configSlice;

/** Reads the profile, if that's allowed, and keeps it fresh. `status` is for a `PageFrame`. */
export function useAllergicProfile(isAllowed = true) {
  const dispatch = useAppDispatch();
  const isOffline = useIsOffline();
  const profile = useAppSelector(selectors.getAllergicProfile);
  const hasFailed = useAppSelector(selectors.getAllergicProfileUnread);
  // Does nothing without permission, so callers may pass on a retry without checking it
  // themselves.
  function onRetry() {
    if (isAllowed) dispatch(actions.retrieveAllergicProfile());
  }
  useKeptFresh(onRetry, String(isAllowed));
  // Without permission nothing is requested here, yet this can remain 'loading'. A caller that
  // passes false must therefore ignore the status, as `useOutdoorAir` does.
  const wait = hasFailed ? ('failed' as const) : ('loading' as const);
  return {
    profile,
    status: profile ? undefined : isOffline ? ('offline' as const) : wait,
    onRetry,
  };
}
