import { useAppSelector } from '@/app/core/hooks';
import { liveSlice } from '../live/state/liveSlice';

/** The connection to the cloud is down, so what is shown of the appliances may be old. */
export const useIsStale = () => useAppSelector((state) => liveSlice.selectors.getStaleSince(state) !== null);
