/*
 * Subscribes a component to the memoized status, which ignores measured values.
 */
import { useAppSelector } from '@/app/core/hooks';
import { getRefrigeratorStatus } from './state/refrigeratorStatus';

export const useRefrigeratorStatus = () => useAppSelector(getRefrigeratorStatus);
