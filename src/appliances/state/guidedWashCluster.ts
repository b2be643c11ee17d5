import type { AppState } from '@/app/core/AppState';
import { isDW, isLC, isTD } from '../model/ApplianceType';
import { getActiveApplianceType, getApplianceUnitName } from './activeAppliance';
import { guidedWashingSlice } from './guidedWashingSlice';

const nothing: Readonly<Record<string, unknown>> = {};

/** The questions that lead to a program of the active appliance. */
export function getCurrentApplianceGuidedWashCluster(state: AppState): Readonly<Record<string, unknown>> {
  const type = getActiveApplianceType(state);
  if (!type) return nothing;
  const { clusterChoices, washingType } = guidedWashingSlice.selectors.getGuidedWashing(state);
  const dries = isTD(type) || (isLC(type) && getApplianceUnitName(state) === 'TD');
  const ownGuide = isDW(type) ? 'DW' : isLC(type) ? 'W' : washingType;
  return (clusterChoices[dries ? 'D' : ownGuide] as typeof nothing | undefined) ?? nothing;
}
