/*
 * Combines the probes reported in the active appliance's last parameters with the state of the
 * wired one, and lets probeAtHand decide.
 */
import type { AppState } from '@/app/core/AppState';
import { getActiveApplianceLastShadowParameters } from '@/appliances/state/activeAppliance';
import { getProbeInfoList } from '../../ovens/model/getProbeInfoList';
import { getIsWiredProbeConnected, getSupportsWiredProbe } from '../../ovens/state/ovenFacts';
import { probeAtHand } from './model/probeAtHand';

/** The available probe of the active oven or microwave. */
export function getProbeAtHand(state: AppState, chosen?: string) {
  const heard = getProbeInfoList(getActiveApplianceLastShadowParameters(state));
  // Undefined means that a wired probe isn't supported, which differs from one that is unplugged.
  const isPluggedIn = getSupportsWiredProbe(state) ? getIsWiredProbeConnected(state) : undefined;
  return probeAtHand({ heard, isPluggedIn }, chosen);
}
