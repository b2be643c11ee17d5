/*
 * Reads from the store whether the device is offline, and follows its changes.
 */
import { useAppSelector } from '@/app/core/hooks';
import { utilsSlice } from '@/services/state/utilsSlice';

export const useIsOffline = () => useAppSelector(utilsSlice.selectors.getIsOffline);
