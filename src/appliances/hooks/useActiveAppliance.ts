import { useAppSelector } from '@/app/core/hooks';
import { getMappedAttributes, getMappedShadowParameters } from '../state/activeAppliance';
import { appliancesSlice } from '../state/appliancesSlice';

/** The appliance whose dashboard is open, with its values and its model's attributes by name. */
export const useActiveAppliance = () => ({
  activeAppliance: useAppSelector(appliancesSlice.selectors.getActiveAppliance),
  mappedShadowParameters: useAppSelector(getMappedShadowParameters),
  mappedAttributes: useAppSelector(getMappedAttributes),
});
