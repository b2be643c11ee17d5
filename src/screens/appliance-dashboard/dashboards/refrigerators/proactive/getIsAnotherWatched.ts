import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { refrigeratorSlice } from '../state/refrigeratorSlice';

/**
 * The shopping profile belongs to the account, but an arrival only cools the refrigerator for which it was last saved.
 */
export function getIsAnotherWatched(state: AppState) {
  const watched = refrigeratorSlice.selectors.getWatchedAppliance(state);
  return !!watched && watched !== appliancesSlice.selectors.getActiveApplianceId(state);
}
