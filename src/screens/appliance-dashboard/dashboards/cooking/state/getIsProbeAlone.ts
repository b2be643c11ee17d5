import type { AppState } from '@/app/core/AppState';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';

/** Without an appliance the recipes are for a stand-alone probe, which has no favourites and no start. */
export const getIsProbeAlone = (state: AppState) => (getActiveApplianceType(state) ?? 'SP') === 'SP';
