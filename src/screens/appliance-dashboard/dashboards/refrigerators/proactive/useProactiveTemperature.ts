/*
 * Decides whether the proactive temperature is available, from the appliance's section or else
 * from its model.
 */
import { useApplianceSection } from '@/appliances/hooks/useApplianceSection';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { isProactiveTemperatureAvailable } from './model/proactiveTemperatureUtils';

export function useProactiveTemperature() {
  const isSwitchedOff = useApplianceSection().search('PROACTIVE_TEMPERATURE');
  const isOfferedByModel = useFromAppliance(isProactiveTemperatureAvailable);
  // Any value that is found overrides the model: `false` means available. Only null or undefined
  // leaves the decision to the model.
  return { isProactiveTemperatureAvailable: isSwitchedOff == null ? isOfferedByModel : !isSwitchedOff };
}
