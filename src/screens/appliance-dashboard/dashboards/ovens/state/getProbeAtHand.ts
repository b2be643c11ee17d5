import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { isContentsOnly } from '@/appliances/model/Appliance';
import { isMW } from '@/appliances/model/ApplianceType';
import {
  getActiveApplianceApplianceConnectivity,
  getActiveApplianceLastShadowParameters,
  getActiveApplianceType,
} from '@/appliances/state/activeAppliance';
import { probeAtHand, type ProbesAtHand } from '../model/probeAtHand';
import { getIsWiredProbeConnected, getProbeStatusList, getSupportsWiredProbe } from './ovenFacts';

export const getProbeSupport = createSelector(
  [getSupportsWiredProbe, getIsWiredProbeConnected],
  (supportsWiredProbe, isWiredProbeConnected) => ({ supportsWiredProbe, isWiredProbeConnected }),
);

export const getProbesAtHand = createSelector(
  [getProbeSupport, getProbeStatusList],
  (support, heard): ProbesAtHand => ({ ...support, heard }),
);

/** Not every connected microwave tells of probes, not even that there's none. */
function getIsUntold(state: AppState) {
  if (isContentsOnly({ connectivity: getActiveApplianceApplianceConnectivity(state) })) return false;
  const status = getActiveApplianceLastShadowParameters(state);
  return isMW(getActiveApplianceType(state)) && !!status && !status.idAvailableProbe1?.parNewVal;
}

/**
 * The chosen probe of the active oven or microwave, by default any that can be used. Who has just chosen to cook with one
 * knows whether it's in the food, if the microwave doesn't. Earlier starts are repeated by `getProbesAtHand` alone.
 */
export const getProbeAtHand = (state: AppState, chosen?: string): ReturnType<typeof probeAtHand> =>
  getIsUntold(state) ? { idProbe: undefined, probeObstacle: undefined } : probeAtHand(getProbesAtHand(state), chosen);
