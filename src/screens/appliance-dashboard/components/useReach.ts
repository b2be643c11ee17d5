import { useAppSelector } from '@/app/core/hooks';
import { getReach } from '../state/getReach';

/** Whether an appliance can be controlled now, and if not, why. Defaults to the active appliance. */
export const useReach = (named?: string) => useAppSelector((state) => getReach(state, named));
