import type { AppState } from '@/app/core/AppState';
import { getActiveApplianceLastShadowParameters } from '@/appliances/state/activeAppliance';
import { getProbeInfoList } from '../model/getProbeInfoList';

/** Of a probe that the open oven hears; the first, where none is named. An empty one would never end a cooking. */
export const getIsProbeDrained = (state: AppState, chosen?: string) =>
  getProbeInfoList(getActiveApplianceLastShadowParameters(state)).find(
    ({ idProbe }) => !Number(chosen) || idProbe === chosen,
  )?.battery === 0;
