import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { refrigeratorSlice } from '../state/refrigeratorSlice';

/** The shopping profile is the person's, but an arrival cools only the refrigerator at which it was last saved. */
export function getIsAnotherWatched(state: AppState) {
  const watched = refrigeratorSlice.selectors.getWatchedAppliance(state);
  return !!watched && watched !== appliancesSlice.selectors.getActiveApplianceId(state);
}
