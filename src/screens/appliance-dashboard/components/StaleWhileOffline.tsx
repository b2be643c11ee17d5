import { useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import { useIsOffline } from '@/screens/support/useIsOffline';
import { StaleNote } from './StaleNote';

/** Stands above what was read from the cloud, and shows while that can't be read anew. The demo reads nothing. */
export function StaleWhileOffline() {
  const isOffline = useIsOffline();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  return isOffline && !isDemoMode && <StaleNote />;
}
