import { createSelector } from '@reduxjs/toolkit';
import { useAppSelector } from '@/app/core/hooks';
import { getActiveApplianceLastShadowParameters } from '@/appliances/state/activeAppliance';
import { getProbeInfoList } from '../../model/getProbeInfoList';

const getProbes = createSelector([getActiveApplianceLastShadowParameters], getProbeInfoList);

/** The probes that the open oven or hob hears. */
export const useOvenProbes = () =>
  useAppSelector(getProbes, (one, other) => JSON.stringify(one) === JSON.stringify(other));
