import { useAppSelector } from '@/app/core/hooks';
import { getHob } from './hobFacts';

/** What the open hob is and can do. Its status messages leave it the same. */
export const useHob = () => useAppSelector(getHob);
