import { useAppSelector } from '@/app/core/hooks';
import { getHob } from './hobFacts';

/** The active hob's features. They don't change with its status messages, so there are no re-renders. */
export const useHob = () => useAppSelector(getHob);
