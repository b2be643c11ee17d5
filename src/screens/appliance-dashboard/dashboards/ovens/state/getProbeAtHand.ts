import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { isMW } from '@/appliances/model/ApplianceType';
import { getActiveApplianceLastShadowParameters, getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { probeAtHand, type ProbesAtHand } from '../model/probeAtHand';
import { getIsWiredProbeConnected, getProbeStatusList, getSupportsWiredProbe } from './ovenFacts';

export const getProbeSupport = createSelector(
  [getSupportsWiredProbe, getIsWiredProbeConnected],
  (supportsWiredProbe, isWiredProbeConnected) => ({ supportsWiredProbe, isWiredProbeConnected }),
);

/** Not every microwave tells of probes. Whether one is in the food, only the person knows then. */
const getIsUntold = (state: AppState) =>
  isMW(getActiveApplianceType(state)) && !getActiveApplianceLastShadowParameters(state)?.idAvailableProbe1?.parNewVal;

export const getProbesAtHand = createSelector(
  [getProbeSupport, getProbeStatusList, getIsUntold],
  (support, heard, isUntold): ProbesAtHand => ({ ...support, heard, isUntold }),
);

/** The chosen probe of the active oven or microwave, by default any that can be used. */
export const getProbeAtHand = (state: AppState, chosen?: string) => probeAtHand(getProbesAtHand(state), chosen);
