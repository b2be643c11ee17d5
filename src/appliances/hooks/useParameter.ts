import type { ParameterName } from '../model/ParameterName';
import { useFromAppliance } from './useFromAppliance';

/**
 * A single reported value, by default of the open appliance. The component only renders again when this value changes.
 */
export const useParameter = (name: ParameterName, macAddress?: string) =>
  useFromAppliance((appliance) => appliance?.lastShadow?.parameters?.[name]?.parNewVal, macAddress);
