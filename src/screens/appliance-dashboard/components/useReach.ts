import { useAppSelector } from '@/app/core/hooks';
import { getReach } from '../state/getReach';

/** Whether an appliance can be driven now; the one whose dashboard is open unless another is named. */
export const useReach = (named?: string) => useAppSelector((state) => getReach(state, named));
