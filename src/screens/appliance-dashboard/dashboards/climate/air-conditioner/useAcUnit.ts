import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { unitOf } from './model/AcUnit';

/** What kind of unit the open air conditioner is, or the one that is named. */
export const useAcUnit = (macAddress?: string) => useFromAppliance(unitOf, macAddress);
