import { useNow } from '@/app/core/useNow';
import { MINUTE_MS } from './model/timing';

/** The beginning of the running minute, in milliseconds. */
export const usePresentMinute = () => useNow((now) => now - (now % MINUTE_MS));
