import type { AppState } from '@/app/core/AppState';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';

/** Recipes are read for a probe, which keeps no favourites and starts nothing. */
export const getIsProbeAlone = (state: AppState) => (getActiveApplianceType(state) ?? 'SP') === 'SP';
