import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { speedOf } from '../model/speedOf';

/** The active hood's current level. */
export const useSpeed = () => useFromAppliance(speedOf);
