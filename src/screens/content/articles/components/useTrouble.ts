import { useAppSelector } from '@/app/core/hooks';
import { utilsSlice } from '@/services/state/utilsSlice';

/** What a page is to say when its request has failed. */
export const useTrouble = () => (useAppSelector(utilsSlice.selectors.getIsOffline) ? 'offline' : 'failed');
