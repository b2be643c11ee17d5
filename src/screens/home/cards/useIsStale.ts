import { useAppSelector } from '@/app/core/hooks';
import { liveSlice } from '@/appliances/live/state/liveSlice';

/** The connection to the cloud is down, so what a card shows may be old. */
export const useIsStale = () => useAppSelector((state) => liveSlice.selectors.getStaleSince(state) !== null);
