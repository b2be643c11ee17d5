import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import { StaleNote } from './StaleNote';

/** A message above cached data from the cloud, shown while offline. Never shown in the demo. */
export function StaleWhileOffline() {
  const isOffline = useIsOffline();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  return isOffline && !isDemoMode && <StaleNote />;
}
