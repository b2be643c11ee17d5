import type { ParameterName } from '../model/ParameterName';
import { useFromAppliance } from './useFromAppliance';

/** One value as the appliance reports it: the open one, unless another is named. No other message draws anew. */
export const useParameter = (name: ParameterName, macAddress?: string) =>
  useFromAppliance((appliance) => appliance?.lastShadow?.parameters?.[name]?.parNewVal, macAddress);
