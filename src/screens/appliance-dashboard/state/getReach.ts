/*
 * Collects from several slices what reachOf needs to judge one appliance, and passes its verdict
 * on.
 */
import type { AppState } from '@/app/core/AppState';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { reachOf, type Reach } from '../model/reach';

const { getActiveApplianceId, getAppliance, getCommandsOf, getStatusOf } = appliancesSlice.selectors;

/** Whether an appliance can be controlled now, and if not, why. Defaults to the active appliance. */
export function getReach(state: AppState, named?: string): Reach {
  const macAddress = named ?? getActiveApplianceId(state) ?? '';
  const appliance = getAppliance(state, macAddress);
  // Without a stored appliance there is nothing to judge, so neither status nor commands are read.
  if (!appliance) return 'OFFLINE';
  // Attributes are undefined until commands are stored. In demo mode the data never counts as
  // stale, whatever getStaleSince says.
  return reachOf(appliance, {
    phase: getStatusOf(state, macAddress),
    attributes: getCommandsOf(state, macAddress)?.applianceModel?.attributes,
    isStale: !demoSlice.selectors.getIsDemoMode(state) && liveSlice.selectors.getStaleSince(state) !== null,
  });
}
