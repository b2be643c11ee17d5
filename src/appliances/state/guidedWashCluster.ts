import type { AppState } from '@/app/core/AppState';
import { isDW, isLC, isTD } from '../model/ApplianceType';
import { unitInSight } from '../model/laundryUnits';
import { getActiveApplianceType } from './activeAppliance';
import { appliancesSlice } from './appliancesSlice';
import { guidedWashingSlice } from './guidedWashingSlice';

const nothing: Readonly<Record<string, unknown>> = {};

/** The lists of the questions after the one about the load, in this order. */
export const furtherQuestions = ['clothColor', 'dirtyLevel', 'dryLevel', 'load'] as const;

/** What a load can consist of: the one list that belongs to none of the further questions. */
export const contentsOf = (cluster: unknown): unknown =>
  Object.entries(cluster ?? {}).find(
    ([name, list]) =>
      Array.isArray(list) && /string|number/.test(typeof list[0]) && furtherQuestions.every((id) => id !== name),
  )?.[1];

/** The questions that lead to a program of the active appliance. */
export function getCurrentApplianceGuidedWashCluster(state: AppState): Readonly<Record<string, unknown>> {
  const type = getActiveApplianceType(state);
  if (!type) return nothing;
  const { clusterChoices, washingType } = guidedWashingSlice.selectors.getGuidedWashing(state);
  const dries = isTD(type) || unitInSight(appliancesSlice.selectors.getActiveAppliance(state)) === 'TD';
  const ownGuide = isDW(type) ? 'DW' : isLC(type) ? 'W' : washingType;
  return (clusterChoices[dries ? 'D' : ownGuide] as typeof nothing | undefined) ?? nothing;
}
