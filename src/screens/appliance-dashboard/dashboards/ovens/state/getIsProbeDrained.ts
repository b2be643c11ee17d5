import type { AppState } from '@/app/core/AppState';
import { getActiveApplianceLastShadowParameters } from '@/appliances/state/activeAppliance';
import { getProbeInfoList } from '../model/getProbeInfoList';

/**
 * Whether the selected probe's battery is empty, as such a probe would never end a program. By default the first probe
 * that the active oven detects.
 */
export const getIsProbeDrained = (state: AppState, chosen?: string) =>
  getProbeInfoList(getActiveApplianceLastShadowParameters(state)).find(
    ({ idProbe }) => !Number(chosen) || idProbe === chosen,
  )?.battery === 0;
