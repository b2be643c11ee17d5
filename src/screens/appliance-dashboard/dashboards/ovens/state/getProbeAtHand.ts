import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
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

/** The chosen probe of the active oven or microwave, by default any that can be used. */
export const getProbeAtHand = (state: AppState, chosen?: string) => probeAtHand(getProbesAtHand(state), chosen);
