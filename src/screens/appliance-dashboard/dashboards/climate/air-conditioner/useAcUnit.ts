import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { unitOf } from './model/AcUnit';

/** The type and features of the given air conditioner, or of the active one. */
export const useAcUnit = (macAddress?: string) => useFromAppliance(unitOf, macAddress);
