/*
 * Lets a component follow whether the active refrigerator shows contents only.
 */
import { useAppSelector } from '@/app/core/hooks';
import { getIsContentOnlyRefrigerator } from './state/refrigeratorStatus';

export const useIsContentOnlyRefrigerator = () => useAppSelector(getIsContentOnlyRefrigerator);
