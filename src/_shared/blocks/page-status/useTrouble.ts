import { useAppSelector } from '@/app/core/hooks';
import { utilsSlice } from '@/services/state/utilsSlice';

/** The page's status after a failed request. */
export const useTrouble = () => (useAppSelector(utilsSlice.selectors.getIsOffline) ? 'offline' : 'failed');
