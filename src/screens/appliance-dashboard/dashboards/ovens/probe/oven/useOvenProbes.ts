import { createSelector } from '@reduxjs/toolkit';
import { useAppSelector } from '@/app/core/hooks';
import { getActiveApplianceLastShadowParameters } from '@/appliances/state/activeAppliance';
import { getProbeInfoList } from '../../model/getProbeInfoList';

const getProbes = createSelector([getActiveApplianceLastShadowParameters], getProbeInfoList);

/** The probes that are connected to the active oven or hob. */
export const useOvenProbes = () =>
  useAppSelector(getProbes, (one, other) => JSON.stringify(one) === JSON.stringify(other));
